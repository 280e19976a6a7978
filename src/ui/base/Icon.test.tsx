import { render, screen, waitFor } from '@testing-library/react-native'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import { DIcon } from './Icon'

const theme = themeCreator({ ...themes.morv, optionIcons: { transfers: 'share', search: 'not-drawn' } })

async function drawn(name: string) {
  await render(<DIcon name={name} theme={theme} />)
  return JSON.stringify(screen.toJSON())
}

test("a menu id draws the edition's pictogram", async () => {
  const pictogram = await drawn('transfers')
  expect(pictogram).toBe(await drawn('share'))
  expect(pictogram).not.toBe(await drawn('cross'))
})

test("another edition's pictogram is drawn by its full name, once its set has loaded", async () => {
  await drawn('checks-salvek')
  await waitFor(() => expect(JSON.stringify(screen.toJSON())).toContain('RNSVGPath'))
})

test.each([
  { name: '', why: 'it is empty' },
  { name: 'constructor', why: 'only own names count' },
  { name: 'search', why: 'a mapped name is never looked up in its plain form' },
])('"$name" draws nothing: $why', async ({ name }) => expect(await drawn(name)).toBe('null'))
