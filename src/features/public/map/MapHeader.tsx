/*
 * Draws the header over the map: a way back, the title, and icon buttons for the search and the
 * own position. It holds no state. Presses go to the caller's callbacks, and `disableCompass`
 * alone decides how the position button looks and is announced.
 */
import { useIntl } from 'react-intl'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import IconButton from '@/ui/buttons/IconButton'
import Header from '@/ui/screen/Header'

type Props = { navigationAction(): void; searchAction(): void; compassAction(): void; disableCompass: boolean }

const bare = { noBackground: true, noGutter: true }

/**
 * The position button is a switch to assistive technology, checked when `disableCompass` is false.
 * Its presses aren't debounced, so a quick second one can switch it back at once.
 */
export function DMapHeader({ navigationAction, searchAction, compassAction, disableCompass }: Props) {
  const intl = useIntl()
  return (
    <Header
      headerLeft={<Header.Back onPress={navigationAction} />}
      headerMiddle={<Header.Title>{intl.formatMessage({ id: 'app.branches' })}</Header.Title>}
      headerRight={
        <>
          <IconButton
            {...bare}
            testID="search"
            name="search"
            color="dark-light"
            onPress={searchAction}
            style={styles.search}
          />
          <IconButton
            {...bare}
            testID="location"
            name="location"
            role="switch"
            aria-label={intl.formatMessage({ id: 'map.ownPosition' })}
            aria-checked={!disableCompass}
            color={disableCompass ? 'dark-light' : 'primary'}
            debouncePress={false}
            onPress={compassAction}
          />
        </>
      }
    />
  )
}

const styles = StyleSheet.create({ search: { marginRight: spacings.lg } })
