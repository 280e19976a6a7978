/*
 * Holds the token set of each edition, written as its differences from the base tokens. `edition`
 * lays the differences over the base and returns a complete set, from which `themeCreator` can
 * make the lookups. The sets are built once, when the module loads, and share those parts of the
 * base that they do not replace.
 */
import { baseTokens, type Gradient, type TokenSet } from './baseTokens'
import { optionIcons } from './optionIcons'

/**
 * The order carries the meaning: all four are strings, so two shades in the wrong places would
 * still compile.
 */
type Shades = [main: string, light: string, lighter: string, lightest: string]

/**
 * An edition has to give its icons and two roles. Of the optional parts, `props` and `gradient`
 * are merged into the base, while the others replace their whole entry there.
 */
type Edition = Pick<TokenSet, 'optionIcons'> &
  Partial<Pick<TokenSet, 'fontFamilies' | 'inkOnGradient' | 'props' | 'style'>> & {
    primary: Shades
    dark: Shades
    gradient?: Gradient
  }

/**
 * The role is built from nothing but these five variants. One that only the base role has is gone,
 * and `color` then answers with `main`.
 */
const role = ([main, light, lighter, lightest]: Shades) => ({ main, light, lighter, lightest, contrastText: '#ffffff' })

/**
 * `gradient` and `props` are taken out of the rest, so that the spread of `replaced` cannot put
 * them over the base as they are. `props` merges by widget name only: an entry for `Icon` replaces
 * the base entry for `Icon` whole. Without a gradient of its own, as in `quelmo`, an edition keeps
 * the base's primary one.
 */
function edition({ primary, dark, gradient = baseTokens.gradients.primary, props, ...replaced }: Edition): TokenSet {
  return {
    ...baseTokens,
    ...replaced,
    palette: { ...baseTokens.palette, primary: role(primary), dark: role(dark) },
    gradients: { ...baseTokens.gradients, primary: gradient },
    props: { ...baseTokens.props, ...props },
  }
}

/**
 * Shared by two editions, which add their own icons. `satisfies` checks the shades as tuples of
 * four; without it they would widen to plain string arrays, which `edition` does not accept.
 */
const lumi = {
  primary: ['#d42d12', '#e99688', '#fdf4f3', '#fefaf9'],
  dark: ['#231f20', '#918f90', '#d3d2d2', '#fafafa'],
  gradient: { start: '#d42d12', end: '#9e282a' },
  fontFamilies: { title: 'Montserrat-Bold', body: 'Montserrat-Regular' },
} satisfies Partial<Edition>

/**
 * Left without a type annotation, so that `ThemeKey` is the union of these names and not just any
 * string.
 */
export const themes = {
  quelmo: edition({
    primary: ['#4da0ff', '#dbecff', '#f6faff', '#fcfdff'],
    dark: ['#2f3d58', '#979eab', '#eaebee', '#f9f9fa'],
    optionIcons: optionIcons('quelmo'),
  }),
  tavo: edition({
    primary: ['#fa6e14', '#fbd4ba', '#f4f4f4', '#fffcf9'],
    dark: ['#3b2a21', '#ab9e97', '#eeecea', '#f9f8f8'],
    gradient: { start: '#003256', end: '#001422' },
    optionIcons: optionIcons('tavo'),
    props: { 'Payment.EntityList.Item': { squared: true }, 'Payment.Item': { squared: true } },
  }),
  lumiao: edition({
    ...lumi,
    optionIcons: optionIcons('lumi', { withBillPayments: true }),
  }),
  luminam: edition({
    ...lumi,
    optionIcons: optionIcons('lumi', { withBillPayments: true, without: 'scheduled-transfers' }),
    props: { FormattedDate: { relative: false } },
  }),
  morv: edition({
    primary: ['#0071ce', '#7cb5e3', '#e1ecf5', '#f3f6f8'],
    dark: ['#1d1d1b', '#4d4d4f', '#d9e0ea', '#f2f4f8'],
    gradient: { start: '#0071ce', end: '#005295' },
    optionIcons: optionIcons('morv'),
    props: {
      SettingsHeader: { icon: 'logo-morv' },
      AuthHeader: { icon: 'logo-morv' },
      ProfileSelectionHeader: { icon: 'logo-morv' },
      PaymentStepZero: { onlyOfficialCurrency: true },
    },
  }),
  pilo: edition({
    primary: ['#988b5d', '#e5e4dd', '#f6f5f5', '#fdfbfb'],
    dark: ['#2d292a', '#858277', '#efeeec', '#f9f9fa'],
    gradient: { start: '#00674d', end: '#073127' },
    optionIcons: optionIcons('pilo'),
    props: {
      // Its pictograms are white.
      Icon: { pictogramGround: '#00674d' },
      Button: { rounded: true },
      InputField: { type: 'simple' },
      CurrencyBadge: { type: 'fill' },
      InputAccountSelection: { type: 'simple' },
    },
    // A function, because the theme's lookups do not exist yet while this set is being written.
    // Here `color('dark')` gives rgba(45,41,42,1), from #2d292a.
    style: theme => ({
      CurrencyBadge: { fill: { backgroundColor: theme.color('dark') } },
      ExchangeRateList: { item: { paddingVertical: 0, paddingHorizontal: 0 } },
    }),
  }),
  ondra: edition({
    primary: ['#00ACE4', '#C1E5F1', '#DEF1F7', '#F0FBFE'],
    dark: ['#02111D', '#8B99A3', '#D3DDE6', '#F0F4F7'],
    gradient: { start: '#003156', end: '#02111D' },
    optionIcons: optionIcons('ondra'),
  }),
  salvek: edition({
    primary: ['#4b87ff', '#e7efff', '#f3f7ff', '#fbfcff'],
    dark: ['#152035', '#979EAB', '#EAEBEE', '#F9F9FA'],
    gradient: { start: '#0C1A35', end: '#001C54' },
    optionIcons: optionIcons('salvek'),
  }),
  triona: edition({
    primary: ['#AA8A55', '#E9E2D7', '#F8F8F8', '#FCFCFC'],
    dark: ['#202020', '#c7c7c7', '#f2f2f2', '#fafafa'],
    gradient: { start: '#F8F8F8', end: '#F8F8F8' },
    inkOnGradient: 'dark',
    optionIcons: optionIcons('triona', { without: 'scheduled-transfers' }),
    props: { AccountList: { arrowActiveColor: 'dark', arrowInactiveColor: 'dark-light' } },
  }),
}

export type ThemeKey = keyof typeof themes
