/*
 * Draws the header that the settings screens share: a back button, the title and, where one is
 * given, an icon on the right.
 */
import { inject, type Themed } from '@/theme/inject'
import Icon from '@/ui/base/Icon'
import Header from '@/ui/screen/Header'

type Props = {
  title: string
  onBackPress: () => void
  /** Set by the edition, not by screens. */
  icon?: string
}

export function DSettingsHeader({ title, onBackPress, icon }: Themed<Props>) {
  return (
    <Header
      headerLeft={<Header.Back onPress={onBackPress} />}
      headerMiddle={<Header.Title>{title}</Header.Title>}
      headerRight={icon ? <Icon name={icon} size="md" color="primary" /> : null}
    />
  )
}
DSettingsHeader.displayName = 'SettingsHeader'

/**
 * Screens import this injected version; the named export is the component without it.
 */
export default inject(DSettingsHeader)
