import type { ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Inert } from '@/navigation/views/Inert'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Modal from '@/ui/layers/Modal'

type Props = {
  header: ReactNode
  body: ReactNode
  footer: (panelStyle: StyleProp<ViewStyle>, panelHeaderStyle: StyleProp<ViewStyle>) => ReactNode
  /** The footer's panel lies over the body. */
  categoriesExpanded: boolean
  isModalVisible: boolean
  onModalClose: () => void
}

export function DMovementsModalDetails({
  header,
  body,
  footer,
  categoriesExpanded,
  isModalVisible,
  onModalClose,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  return (
    <Modal
      modalVisible={isModalVisible}
      onModalClose={onModalClose}
      aria-label={intl.formatMessage({ id: 'movement.details' })}
    >
      {header}
      <View style={style.body}>
        <Inert unless={!categoriesExpanded}>{body}</Inert>
      </View>
      {footer([style.panel, categoriesExpanded && style.expanded], style.panelHeader)}
    </Modal>
  )
}
DMovementsModalDetails.displayName = 'Movements.Modal.Details'

const styles = (theme: Theme) =>
  StyleSheet.create({
    body: { flex: 1 },
    panel: { borderTopWidth: 1, borderColor: theme.color('dark', 'lighter'), backgroundColor: theme.color('white') },
    expanded: { ...StyleSheet.absoluteFillObject, top: '30%' },
    panelHeader: { paddingLeft: spacings.sm, paddingRight: spacings.md },
  })

export default inject(DMovementsModalDetails, styles)
