import { memo, type NamedExoticComponent, type ReactNode, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { useTheme } from './Provider'
import { mergeStyles, sameEntries, sameStyle } from './styleValues'
import type { Theme } from './themeCreator'

type Without<Props, Name extends PropertyKey> = Props extends unknown ? Omit<Props, Name> : never
type CallerStyle<Props> = 'style' extends keyof Props ? Props['style'] : StyleProp<ViewStyle>

/**
 * What a bare widget receives: its own props and the theme. With a style function, `style` holds the named
 * styles and, as `parent`, the caller's style: a view's, unless `Props` declares another.
 */
export type Themed<Props = unknown, Styles = undefined> = Styles extends (...inputs: never[]) => infer Named
  ? Without<Props, 'style'> & { theme: Theme; style: Named & { parent: CallerStyle<Props> } }
  : Props & { theme: Theme }

type Styled = { style: { parent: unknown } }
type StyledCallerProps<Props extends Styled> = Without<Props, 'theme' | 'style'> & { style?: Props['style']['parent'] }

type Bare<Props, Options> = ((props: Props) => ReactNode) & { displayName?: string; navigationOptions?: Options }
type ThemedForm<Props, Options> = NamedExoticComponent<Props> & { navigationOptions?: Options }

type AnyProps = Record<string, unknown>
type StyleFunction = (theme: Theme, props: AnyProps) => object
/** What a style function gave, and the props that it read for that. */
type Made = { theme: Theme; read: [name: string, value: unknown][]; named: object }
type Kept = { made: Made; parent: unknown; style: unknown }

const noStyle = {}

/**
 * Gives a widget the theme, and lets the edition overrule its props and named styles. The edition finds the widget
 * by the `displayName` that it carries at this call: set one, for function names do not survive minification.
 */
export function inject<Props, Options = undefined>(
  Widget: Bare<Props, Options>,
): ThemedForm<Without<Props, 'theme'>, Options>
export function inject<Props extends Styled, Options = undefined>(
  Widget: Bare<Props, Options>,
  styles: (theme: Theme, props: NoInfer<StyledCallerProps<Props>>) => object,
): ThemedForm<StyledCallerProps<Props>, Options>
export function inject(Widget: Bare<AnyProps, unknown>, styles?: StyleFunction): unknown {
  const key = Widget.displayName || Widget.name || 'ThemeComponent'
  const stylesFor = styles && sharing(styles)

  function Injected(callerProps: AnyProps) {
    const theme = useTheme()
    const kept = useRef<Kept>(undefined)
    const props: AnyProps = { ...callerProps, ...theme.props[key] }
    if (!stylesFor) return <Widget {...props} theme={theme} />

    const { style: parent = noStyle, ...own } = props
    if (!kept.current || !holds(kept.current.made, theme, own) || !sameStyle(kept.current.parent, parent)) {
      const made = stylesFor(theme, own)
      kept.current = { made, parent, style: mergeStyles({ ...made.named, parent }, theme.style(theme)[key] ?? {}) }
    }
    return <Widget {...own} style={kept.current.style} theme={theme} />
  }

  const Themed = Object.assign(memo(Injected, sameProps), { displayName: key })
  const { navigationOptions } = Widget
  return navigationOptions ? Object.assign(Themed, { navigationOptions }) : Themed
}

const mostShared = 64

/** Widgets that look alike, such as the rows of a list, take the styles that were made for the first of them. */
function sharing(styles: StyleFunction) {
  let shared: Made[] = []
  return (theme: Theme, props: AnyProps) => {
    const known = shared.find(made => holds(made, theme, props))
    if (known) return known

    const read: AnyProps = {}
    const named = styles(theme, watched(props, read))
    const made = { theme, named, read: Object.entries(read) }
    // A record or a callback would hardly come again, and must not outlive its screen.
    if (!made.read.some(([, value]) => value instanceof Object)) shared = [made, ...shared].slice(0, mostShared)
    return made
  }
}

/** Notes what a style function reads: no other prop, be it a typed text, a child or a callback, can change its result. */
const watched = (props: AnyProps, read: AnyProps) =>
  new Proxy(props, {
    get(_, name: string) {
      read[name] = props[name]
      return props[name]
    },
  })

const holds = (made: Made, theme: Theme, props: AnyProps) =>
  made.theme === theme && made.read.every(([name, value]) => Object.is(value, props[name]))

const sameProps = (before: AnyProps, after: AnyProps) =>
  sameEntries(before, after, (a, b, name) => (name === 'style' ? sameStyle(a, b) : Object.is(a, b)))
