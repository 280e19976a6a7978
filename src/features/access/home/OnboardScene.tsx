import { useEffect } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getOnboard } from '@/features/public/informations/actions'
import { getOnboardImages } from '@/features/public/informations/selectors'
import LogoMark from '@/icons/LogoMark'
import { useNavigation } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import { useTitleRef } from '@/ui/base/Title'
import Touchable from '@/ui/base/Touchable'
import { lazy } from '@/utils/lazy'

const Slideshow = lazy(() => import('@/features/public/informations/Slideshow'), {
  Loading: LoginLink,
  Failed: LoginLink,
})

const logoSide = Icon.DIMENSIONS.xxl

/** What a device without a saved user shows: the bank's pictures, or else its mark, and the way to the login. */
export function DOnboardScene() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { navigate } = useNavigation()
  const images = useAppSelector(getOnboardImages)
  // There is no other: who hears "log in" knows that nobody is.
  const title = useTitleRef()
  const corner = { top: useSafeAreaInsets().top + spacings.xs, right: spacings.xs }

  usePreload('AuthUserPwd', 'Private')
  useEffect(() => {
    dispatch(getOnboard())
  }, [dispatch])

  if (images.length === 0) return <LoginLink />
  const label = intl.formatMessage({ id: 'app.login' })
  const logIn = () => navigate('AuthUserPwd', {})
  return (
    <Slideshow
      images={images}
      closeButton={{ ref: title, testID: 'header', 'aria-label': label, onPress: logIn, style: corner }}
    />
  )
}

function LoginLink() {
  const intl = useIntl()
  const { navigate } = useNavigation()

  return (
    <View style={styles.page}>
      <Touchable.Opacity
        ref={useTitleRef()}
        testID="login"
        onPress={() => navigate('AuthUserPwd', {})}
        style={styles.link}
      >
        <LogoMark width={logoSide} height={logoSide} />
        <Text type="headline" color="primary" style={styles.label}>
          {intl.formatMessage({ id: 'app.login' })}
        </Text>
      </Touchable.Opacity>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  link: { alignItems: 'center', padding: spacings.md },
  label: { marginTop: spacings.sm },
})
