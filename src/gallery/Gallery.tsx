/*
 * Shows one section of sample widgets at a time in one theme, with two rows of tabs that switch
 * the section and the theme. Both choices are React state: the query string seeds them on the
 * first render, and afterwards an effect copies state back to the address. The chosen edition
 * becomes a theme object that the provider hands down, so the tab rows and the samples change
 * colour together. The providers must stay outside the tabs as well as the section, because the
 * tabs call useTheme themselves.
 */
import { useEffect, useMemo, useRef, useState } from 'react'
import { IntlProvider } from 'react-intl'
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { customMessages } from '@/i18n/customMessages'
import { messages } from '@/i18n/messages'
import { Provider, useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import { themeCreator } from '@/theme/themeCreator'
import { type ThemeKey, themes } from '@/theme/themes'
import Text from '@/ui/base/Text'
import Touchable, { minimumTarget } from '@/ui/base/Touchable'
import { sections } from './sections'

const sectionNames = Object.keys(sections)
/**
 * Object.keys gives plain strings, so the type guard narrows them to ThemeKey; at run time it
 * drops nothing.
 */
const editions = Object.keys(themes).filter((key): key is ThemeKey => key in themes)
/**
 * The later spread wins, so a custom message replaces a standard one with the same id.
 */
const texts = { ...messages.EN, ...customMessages.EN }

/** A choice that is kept in the address, so that a reload or a link shows the same page. */
function useAddressChoice<Choice extends string>(parameter: string, choices: Choice[], usual: Choice) {
  // The initializer runs once per mount. Matching ignores case but returns the spelling from the
  // list: `?gallery=ICONBUTTONS` gives `iconButtons`. An absent or unknown value falls back to
  // `usual`, which is not checked against `choices`.
  const [choice, choose] = useState(() => {
    const asked = new URLSearchParams(location.search).get(parameter)?.toLowerCase()
    return choices.find(name => name.toLowerCase() === asked) ?? usual
  })

  // Also runs after the first render, so a missing or unknown value is corrected in the address at
  // once.
  useEffect(() => {
    // Read afresh on each run: the hook is used twice, and a stale copy would overwrite the other
    // hook's parameter.
    const address = new URL(location.href)
    address.searchParams.set(parameter, choice)
    // Replacing rather than pushing keeps tab presses out of the browser's history.
    history.replaceState(null, '', address)
  }, [parameter, choice])

  return [choice, choose] as const
}

/** Every widget in its states, in any edition. For development, in a browser. */
export default function Gallery() {
  const [section, showSection] = useAddressChoice('gallery', sectionNames, 'texts')
  const [edition, showEdition] = useAddressChoice('edition', editions, 'morv')
  // Memoized so that a switch of section keeps the same theme object; a new one is built when the
  // edition changes.
  const theme = useMemo(() => themeCreator(themes[edition]), [edition])
  const Section = sections[section]

  // The key on the ScrollView remounts it for another section, so that the new one starts at the
  // top instead of at the old scroll offset.
  return (
    <SafeAreaProvider>
      <IntlProvider locale="en" messages={texts}>
        <Provider theme={theme}>
          <View style={[styles.page, { backgroundColor: theme.color('white') }]}>
            <View style={{ backgroundColor: theme.color('dark', 'lightest') }}>
              <Choices choices={sectionNames} chosen={section} onChoose={showSection} />
              <Choices choices={editions} chosen={edition} onChoose={showEdition} />
            </View>
            <ScrollView key={section} contentContainerStyle={styles.section}>
              {Section && <Section />}
            </ScrollView>
          </View>
        </Provider>
      </IntlProvider>
    </SafeAreaProvider>
  )
}

type ChoicesProps<Choice> = { choices: Choice[]; chosen: Choice; onChoose: (choice: Choice) => void }

function Choices<Choice extends string>({ choices, chosen, onChoose }: ChoicesProps<Choice>) {
  const theme = useTheme()
  const row = useRef<ScrollViewInstance>(null)
  // Leaves twice the largest spacing used here to the left of the chosen tab, so that its
  // neighbours show. It is called from onLayout, once the tab's position is known, which brings a
  // tab named in the address into sight after a reload.
  const reveal = (x: number) => row.current?.scrollTo({ x: x - 2 * spacings.xxxl, animated: false })
  return (
    <ScrollView ref={row} horizontal role="tablist" contentContainerStyle={styles.choices}>
      {choices.map(choice => (
        <Touchable.Opacity
          key={choice}
          role="tab"
          aria-selected={choice === chosen}
          onPress={() => onChoose(choice)}
          onLayout={({ nativeEvent }) => choice === chosen && reveal(nativeEvent.layout.x)}
          testID={`gallery-${choice}`}
          style={[styles.choice, choice === chosen && { borderColor: theme.color('primary') }]}
        >
          <Text type="footnote" color={choice === chosen ? 'primary' : 'dark-light'}>
            {choice}
          </Text>
        </Touchable.Opacity>
      ))}
    </ScrollView>
  )
}

/**
 * The transparent border keeps its two pixels on unchosen tabs, so choosing one changes a colour
 * and does not shift the text.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  choices: { paddingHorizontal: spacings.sm },
  choice: {
    minHeight: minimumTarget,
    justifyContent: 'center',
    paddingHorizontal: spacings.xs,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  section: { flexGrow: 1, paddingBottom: spacings.xl },
})
