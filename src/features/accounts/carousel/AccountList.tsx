import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import type { ColorRole } from '@/icons/colorRoles'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Carousel, { type CarouselProps } from '@/ui/lists/Carousel'
import { useHeaderHeight } from '@/ui/screen/headerHeight'
import AccountListItem from './AccountListItem'

type Props = {
  accountIds?: readonly string[]
  selectedAccount?: string
  onAccountChange: (accountNumber: string) => void
  renderItem: (accountNumber: string) => ReactNode
  /** Stands under the slides. */
  renderSubsection?: (selectedAccount: string) => ReactNode
  carouselProps?: Partial<CarouselProps<string>>
  /** For a light background. */
  contrast?: boolean
  arrowActiveColor?: ColorRole
  arrowInactiveColor?: ColorRole
}

/** A slide for each account, under the room of the header that floats above it. It keeps no selection of its own. */
export function DAccountList({
  accountIds,
  selectedAccount = '',
  onAccountChange,
  renderItem,
  renderSubsection,
  carouselProps,
  theme,
  contrast = theme.inkOnGradient === 'dark',
  arrowActiveColor = contrast ? 'primary' : 'white',
  arrowInactiveColor = contrast ? 'primary-light' : 'white-disabled',
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const marginTop = useHeaderHeight()
  if (!accountIds) return null
  if (accountIds.length === 0) {
    return (
      <View style={[{ marginTop }, style.empty, style.parent]}>
        <Text color={contrast ? 'dark' : 'white'} align="center" numberOfLines={0}>
          {intl.formatMessage({ id: 'accounts.empty' })}
        </Text>
      </View>
    )
  }

  const arrow = (name: string) => (isUsable: boolean) => (
    <Icon name={name} size="xs" color={isUsable ? arrowActiveColor : arrowInactiveColor} />
  )

  return (
    <Carousel
      testID="accounts"
      data={accountIds}
      renderItem={({ item }) => renderItem(item)}
      nextIndex={accountIds.indexOf(selectedAccount)}
      onIndexChange={index => accountIds[index] && onAccountChange(accountIds[index])}
      showButtons
      buttonLeft={arrow('chevron-left')}
      buttonRight={arrow('chevron-right')}
      showPagination
      contrast={!contrast}
      subsection={renderSubsection?.(selectedAccount)}
      itemStyle={accountIds.length === 1 && style.withoutPagination}
      style={[{ marginTop }, style.parent]}
      {...carouselProps}
    />
  )
}
DAccountList.displayName = 'AccountList'

const styles = () =>
  StyleSheet.create({
    withoutPagination: { paddingBottom: spacings.md },
    empty: { flexGrow: 1, justifyContent: 'center', padding: spacings.lg },
  })

export default Object.assign(inject(DAccountList, styles), { displayName: 'Account.List', Item: AccountListItem })
