/*
 * Draws a line as the top border of an otherwise empty view, in a named colour; `style.parent`
 * comes last, so it can change both thickness and colour.
 */
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import type { Theme } from '@/theme/themeCreator'
import { type ColorName, namedColor } from './namedColor'

type Props = { color?: ColorName }

export function DDivider({ style }: Themed<Props, typeof styles>) {
  return <View style={[style.line, style.parent]} />
}
DDivider.displayName = 'Divider'

const styles = (theme: Theme, { color = 'dark-lighter' }: Props) => ({
  line: { borderTopWidth: 1, borderColor: namedColor(theme, color) },
})

export default inject(DDivider, styles)
