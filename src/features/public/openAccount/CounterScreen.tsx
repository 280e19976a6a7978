/*
 * Lets the applicant choose a counter and carries it, with the data of the earlier steps, to the
 * documents' step. The choice is kept as an id alone, and the counter itself is looked up among
 * the store's counters on every render. The picker and the callback given to useMarkers both
 * change it through choose, which updates the state and the draft together.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { PlacesMap } from '@/features/public/map/PlacesMap'
import { getCounters } from '@/features/public/map/selectors'
import { useMarkers } from '@/features/public/map/useMarkers'
import { useNavigation, useParams } from '@/navigation/hooks'
import { usePreload } from '@/navigation/usePreload'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import IconButton from '@/ui/buttons/IconButton'
import LabelledPicker from '@/ui/form/LabelledPicker'
import { useDraft } from '@/ui/form/useDraft'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import ProgressHeader from '@/ui/screen/ProgressHeader'
import { useStepHeader } from './useStepHeader'

export default function DOpenAccountMap() {
  const intl = useIntl()
  const header = useStepHeader('counter')
  const { navigate, goBack } = useNavigation()
  const params = useParams<'OpenAccountMap'>()
  const counters = useAppSelector(getCounters)
  const { start, keep } = useDraft<{ counterId?: number }>({}, undefined)
  const [counterId, setCounterId] = useState(start.counterId)
  // With nothing chosen, or an id that is not in the list, the first counter stands in. For
  // counters 7 and 9, both undefined and 8 give 7. An empty list gives undefined, which brings up
  // the empty state below.
  const bankCounter = counters.find(({ id }) => id === counterId) ?? counters[0]
  usePreload('OpenAccountStepTwo', 'OpenAccountMapSearch')

  // The draft is read just once, as the initial state, so a choice that skipped keep would show
  // here but be missing from the draft.
  function choose(id?: number) {
    setCounterId(id)
    keep({ counterId: id })
  }

  function goOn() {
    // The first counter may be on show with counterId still undefined; this turns it into a real
    // choice before the screen is left.
    choose(bankCounter?.id)
    // bankCounter comes after the spread, so it wins over one that params already hold.
    navigate('OpenAccountStepTwo', { ...params, bankCounter })
  }

  const load = useMarkers(({ id }) => choose(id))

  return (
    <Preloader load={load} empty={!bankCounter && <EmptyState titleId="openAccount.counter" messageId="map.empty" />}>
      <ProgressHeader {...header} onPressBack={goBack} />
      {bankCounter && (
        <>
          <View style={styles.choice}>
            <LabelledPicker
              testID="bankCounter"
              label={intl.formatMessage({ id: 'openAccount.counter' })}
              data={counters.map(({ id, name = '' }) => ({ label: name, value: id }))}
              value={bankCounter.id}
              onValueChange={choose}
              style={styles.picker}
            />
            <IconButton noGutter testID="search" name="search" onPress={() => navigate('OpenAccountMapSearch')} />
          </View>
          <PlacesMap places={counters} selected={bankCounter} />
          <Button testID="continue" onPress={goOn} style={styles.button}>
            {intl.formatMessage({ id: 'app.continue' })}
          </Button>
        </>
      )}
    </Preloader>
  )
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spacings.sm,
    paddingHorizontal: spacings.md,
    paddingTop: spacings.sm,
    paddingBottom: spacings.xs,
  },
  picker: { flex: 1 },
  button: { position: 'absolute', left: spacings.md, right: spacings.md, bottom: spacings.md },
})
