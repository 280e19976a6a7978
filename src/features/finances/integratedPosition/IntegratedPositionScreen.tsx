import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import HexagonPattern from '@/icons/HexagonPattern'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import LinearGradient from '@/ui/base/LinearGradient'
import Preloader from '@/ui/screen/Preloader'
import { useLoad } from '@/ui/screen/useLoad'
import { getIntegratedPosition } from './actions'
import createIntegratedPositionTabRouter from './createIntegratedPositionTabRouter'
import IntegratedPositionHeader from './IntegratedPositionHeader'
import { getHasOtherTab, getOfficialCurrency } from './selectors'

export default function IntegratedPositionScreen() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const currency = useAppSelector(getOfficialCurrency)
  const load = useLoad(() => dispatch(getIntegratedPosition()))

  return (
    <Preloader
      load={load}
      unavailable={{ titleId: 'integratedPosition.title', messageId: 'empty.patrimony', icon: 'patrimony' }}
    >
      <LinearGradient backgroundComponent={<HexagonPattern />} style={styles.fill}>
        <IntegratedPositionHeader title={intl.formatMessage({ id: 'integratedPosition.title' })} currency={currency} />
        {/* Drawn under the cover too, so that their code loads beside the reply. */}
        <PositionTabs key={String(load.hasLoaded)} />
      </LinearGradient>
    </Preloader>
  )
}

/** The first reply of a visit decides which tabs there are: a later one must not take the customer off theirs. */
function PositionTabs() {
  const hasOtherTab = useAppSelector(getHasOtherTab)
  const [navigator] = useState(() => createIntegratedPositionTabRouter(hasOtherTab))
  return <IndependentNavigator navigator={navigator} />
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
