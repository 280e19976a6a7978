/*
 * Draws an outlined pill in every edition and measures its ink against white. The bound of 4.5 is
 * the contrast that WCAG asks of normal text at level AA.
 */
import { screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { contrastRatio } from '@/theme/legible'
import { Provider } from '@/theme/Provider'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import Badge from './Badge'

test.each(Object.entries(themes))('in %s an outlined number can be read', async (_, edition) => {
  const theme = themeCreator(edition)
  await renderInApp(
    <Provider theme={theme}>
      <Badge pill color="dark-light" label="50101" />
    </Provider>,
  )
  // The style may be a nested list; flattening leaves the colour that wins.
  const { color } = StyleSheet.flatten(screen.getByText('50101').props.style)
  expect(contrastRatio(color, theme.color('white'))).toBeGreaterThanOrEqual(4.5)
})
