import { render } from '@testing-library/react-native'
import { createRef, type ReactNode, type Ref, useImperativeHandle } from 'react'
import { inject, type Themed } from './inject'
import { Provider } from './Provider'
import { type Theme, themeCreator } from './themeCreator'
import { themes } from './themes'

const plain = themeCreator(themes.morv)
const overruling = themeCreator({
  ...themes.morv,
  props: { 'Kit.Sample': { gap: 9 } },
  style: () => ({ 'Kit.Sample': { box: { opacity: 0.5, transform: [{ rotate: '1deg' }] } } }),
})

type Props = { gap?: number; value?: string; onPress?: () => void; ref?: Ref<string>; children?: ReactNode }

const styles = (_theme: Theme, { gap = 1 }: Props) => ({ box: { gap, opacity: 1, transform: [{ scale: 2 }] } })

let draws: Themed<Props, typeof styles>[] = []
beforeEach(() => {
  draws = []
})

function DSample(props: Themed<Props, typeof styles>) {
  useImperativeHandle(props.ref, () => 'handle')
  draws.push(props)
  return null
}
DSample.displayName = 'Kit.Sample'
const Sample = inject(DSample, styles)

const inTheme = (theme: Theme, widget: ReactNode) => <Provider theme={theme}>{widget}</Provider>

test("the edition's props beat the caller's, its styles are merged in, and the caller's style is `parent`", async () => {
  await render(inTheme(overruling, <Sample gap={2} style={{ margin: 3 }} />))
  expect(draws[0]?.gap).toBe(9)
  expect(draws[0]?.style).toEqual({
    box: { gap: 9, opacity: 0.5, transform: [{ scale: 2 }, { rotate: '1deg' }] },
    parent: { margin: 3 },
  })
})

test("without a style function the caller's style arrives as it is", async () => {
  const Bare = Object.assign(
    jest.fn((_: Themed<{ style: object }>) => null),
    { displayName: 'Kit.Sample' },
  )
  const Unstyled = inject(Bare)
  await render(inTheme(overruling, <Unstyled style={{ margin: 3 }} />))
  expect(Bare.mock.calls[0]?.[0].style).toEqual({ margin: 3 })
})

test('a ref and the navigation options reach through', async () => {
  const ref = createRef<string>()
  await render(inTheme(plain, <Sample ref={ref} />))
  expect(ref.current).toBe('handle')

  const Screen = Object.assign(() => null, { navigationOptions: { header: null } })
  expect(inject(Screen).navigationOptions).toBe(Screen.navigationOptions)
})

test('equal props draw nothing anew, even with a style written in place', async () => {
  const view = await render(inTheme(plain, <Sample gap={2} style={[{ margin: 3 }]} />))
  await view.rerender(inTheme(plain, <Sample gap={2} style={[{ margin: 3 }]} />))
  expect(draws).toHaveLength(1)
})

test('widgets share their styles when these read the same, and only then', async () => {
  const samples = [{ gap: 5 }, { gap: 5, value: 'a' }, { gap: 6 }].map(props => (
    <Sample key={JSON.stringify(props)} {...props} />
  ))
  await render(inTheme(plain, samples))
  await render(inTheme(themeCreator(themes.pilo), <Sample gap={5} />))
  const boxes = draws.map(({ style }) => style.box)
  expect(boxes.map(box => boxes.indexOf(box))).toEqual([0, 0, 2, 3])
})

test.each([
  { name: 'a value that the styles do not read', next: <Sample value="a" />, kept: true },
  { name: 'children and callbacks', next: <Sample onPress={() => {}}>text</Sample>, kept: true },
  { name: 'a prop that they read, absent before', next: <Sample gap={2} />, kept: false },
  { name: "the caller's style", next: <Sample style={{ margin: 3 }} />, kept: false },
  { name: 'the theme', next: <Sample />, theme: themeCreator(themes.pilo), kept: false },
])('after a change of $name, the styles are kept: $kept', async ({ next, theme = plain, kept }) => {
  const view = await render(inTheme(plain, <Sample />))
  await view.rerender(inTheme(theme, next))
  expect(draws).toHaveLength(2)
  expect(draws[1]?.style === draws[0]?.style).toBe(kept)
})
