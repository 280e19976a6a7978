import { screen } from '@testing-library/react-native'
import { renderInApp } from '@/mocks/renderInApp'
import Text from './Text'

// A placeholder pulses for as long as it is shown.

test('a text is cut to one line unless told otherwise', async () => {
  await renderInApp(
    <>
      <Text>short</Text>
      <Text numberOfLines={0}>running</Text>
    </>,
  )
  expect(screen.getByText('short').props.numberOfLines).toBe(1)
  expect(screen.getByText('running').props.numberOfLines).toBeUndefined()
})

test.each([
  { props: { disabled: true }, color: 'rgba(29,29,27,0.2)' },
  { props: { disabled: true, color: 'primary' }, color: 'rgba(0,113,206,0.5)' },
  { props: { disabled: true, color: 'dark-light-solid' }, color: 'rgba(77,77,79,1)' },
  { props: { color: 'dark-light' }, color: 'rgba(106,106,105,1)' },
  { props: { color: 'success' }, color: 'rgba(33,120,19,1)' },
  { props: { color: 'primary', style: { color: 'red' } }, color: 'red' },
] as const)('$props is drawn in $color', async ({ props, color }) => {
  await renderInApp(<Text {...props}>text</Text>)
  expect(screen.getByText('text')).toHaveStyle({ color })
})

test.each([
  { shown: '- 350,00', said: '-350,00' },
  { shown: '- 1\u00a0234\u00a0567,50', said: '-1\u00a0234\u00a0567,50' },
  { shown: '-', said: '-' },
  { shown: '- 2 documentos', said: '- 2 documentos' },
])('"$shown" is said as "$said"', async ({ shown, said }) => {
  await renderInApp(<Text>{shown}</Text>)
  expect(screen.getByText(shown)).toHaveAccessibleName(said)
})

test.each([
  { onReady: 0, shown: true },
  { onReady: '', shown: true },
  { onReady: null, shown: false },
  { onReady: undefined, shown: false },
])('with $onReady as its data, the text is shown: $shown', async ({ onReady, shown }) => {
  await renderInApp(<Text placeholder={{ onReady }}>balance</Text>)
  expect(screen.queryByText('balance') !== null).toBe(shown)
  expect(screen.queryByTestId('placeholder', { includeHiddenElements: true }) === null).toBe(shown)
})
