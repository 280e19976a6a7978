/*
 * Renders each artwork inside the theme and checks how its SVG is placed: where it aligns, and
 * whether it fits within its frame or covers it.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from '@/theme/Provider'
import { themeCreator } from '@/theme/themeCreator'
import { themes } from '@/theme/themes'
import HexagonPattern from './HexagonPattern'
import SceneBackground from './SceneBackground'

const theme = themeCreator(themes.morv)

test.each([
  { name: 'the pattern fits a screen', art: <HexagonPattern testID="art" />, align: 'xMidYMin', covers: false },
  {
    name: 'the pattern covers a header',
    art: <HexagonPattern testID="art" type="header" />,
    align: 'xMidYMin',
    covers: true,
  },
  { name: 'the scene keeps to its corner', art: <SceneBackground testID="art" />, align: 'xMaxYMax', covers: false },
  {
    name: "a caller's placement wins",
    art: <SceneBackground testID="art" preserveAspectRatio="xMinYMin slice" />,
    align: 'xMinYMin',
    covers: true,
  },
])('$name', async ({ art, align, covers }) => {
  await render(<Provider theme={theme}>{art}</Provider>)
  // The SVG library splits `preserveAspectRatio` into an alignment and a number, 0 for meet and 1
  // for slice. Hidden elements are included so that art kept from accessibility is still found.
  expect(screen.getByTestId('art', { includeHiddenElements: true }).props).toMatchObject({
    align,
    meetOrSlice: covers ? 1 : 0,
  })
})
