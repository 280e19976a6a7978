/*
 * Checks the measures of `Header`: the margins around its title, its height against the hook that
 * other layouts use, and the width it leaves to a link. Nothing is really laid out in these tests,
 * so they send layout events by hand or read the styles.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { StyleSheet, View } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import Text from '@/ui/base/Text'
import Header from './Header'
import { useHeaderHeight } from './headerHeight'

test('the title keeps clear of the wider side on both sides, and children win over headerMiddle', async () => {
  await renderInApp(
    <Header headerLeft={<Text>left</Text>} headerMiddle={<Text>middle</Text>} headerRight={<Text>right</Text>}>
      <Text>title</Text>
    </Header>,
  )
  // Both margins start at 0 and change only with these events. Left gives 80 + 16 = 96 and right
  // 20 + 16 = 36, so the title gets 96 on both sides.
  for (const [side, width] of Object.entries({ left: 80, right: 20 })) {
    const slot = screen.getByText(side).parent
    if (slot) await fireEvent(slot, 'layout', { nativeEvent: { layout: { width } } })
  }

  expect(screen.getByText('title').parent).toHaveStyle({ marginHorizontal: 96 })
  expect(screen.queryByText('middle')).toBeNull()
})

test('what is laid out by the height of a header starts where the header ends, on a stretched screen too', async () => {
  function Page() {
    return (
      <View testID="page" style={{ paddingTop: useHeaderHeight() }}>
        <Header />
      </View>
    )
  }
  await renderInApp(<Page />)
  const page = screen.getByTestId('page')
  const { paddingTop } = StyleSheet.flatten(page.props.style)
  // Without this, two missing or zero heights would also pass as equal.
  expect(paddingTop).toBeGreaterThan(100)
  expect(page.children[0]).toHaveStyle({ height: paddingTop })
})

// A `headerRight` of null doesn't count as a neighbour, so `alone` keeps the full width.
test('a link has the whole width until something stands beside it', async () => {
  const link = (testID: string) => <Header.Action testID={testID} title="Transferências agendadas" />
  await renderInApp(
    <>
      <Header headerLeft={link('alone')} headerRight={null} />
      <Header headerLeft={link('first')} headerRight={link('second')} />
    </>,
  )
  const room = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style).maxWidth
  expect([room('first'), room('second')]).toEqual([room('alone') / 2, room('alone') / 2])
})
