/*
 * Offers a city filter above a list of places, and sends the pressed place to another route as its
 * `filteredMarker`. The `routeName` parameter decides both where the pick goes and which places
 * are listed. Places and cities are read from the store and not requested here, so the opener must
 * have loaded them.
 */
import { useMemo, useState } from 'react'
import { useIntl } from 'react-intl'
import type { MapMarker } from '@/api/records/branches'
import { navigateTo } from '@/navigation/actions'
import { useNavigation, useParams } from '@/navigation/hooks'
import { useAppSelector } from '@/reducers/hooks'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { useSteadyCallback } from '@/ui/base/useSteadyCallback'
import LabelledPicker from '@/ui/form/LabelledPicker'
import Header from '@/ui/screen/Header'
import { LocationList } from './LocationList'
import { getCounters, getPlaces, inCity } from './selectors'

/**
 * The picker's value for no filter. It goes to `inCity` like a city name, matches no place as long
 * as no city is called that, and so yields all of them.
 */
const ALL = 'ALL'

/** Lists the places by city, and hands the one that is pressed to the route that opened it. */
export default function MapSearch() {
  const intl = useIntl()
  const { dispatch, goBack } = useNavigation()
  // Without the parameter the pick goes to `Maps`, which takes every place. Another route is
  // offered only the places that have a name.
  const { routeName = 'Maps' } = useParams<'MapsSearchContainer'>()
  const places = useAppSelector(routeName === 'Maps' ? getPlaces : getCounters)
  const cities = useAppSelector(state => state.map.cities)
  const [selectedCity, setSelectedCity] = useState(ALL)
  // `inCity` filters into a new array before it sorts, so the memoised result of the selector
  // keeps its order.
  const found = useMemo(() => inCity(places, selectedCity), [places, selectedCity])
  // The route lies underneath, and keeps its other parameters.
  const pick = useSteadyCallback((filteredMarker: MapMarker) =>
    dispatch(navigateTo({ routeName, params: { filteredMarker } })),
  )

  // The key mounts a fresh list for each city, so that a new choice starts at the top and not at
  // the old scroll position.
  return (
    <>
      <Header
        headerLeft={<Header.Back onPress={goBack} />}
        headerMiddle={<Header.Title>{intl.formatMessage({ id: 'app.search' })}</Header.Title>}
      />
      <LabelledPicker
        testID="mapSearch"
        linkTestID="select-link"
        label={intl.formatMessage({ id: 'map.search.filter.city' })}
        data={[
          { label: intl.formatMessage({ id: 'app.all' }), value: ALL },
          ...cities.map(city => ({ label: city, value: city })),
        ]}
        value={selectedCity}
        onValueChange={setSelectedCity}
        style={styles.filter}
      />
      <LocationList key={selectedCity} locations={found} onItemPress={pick} />
    </>
  )
}

const styles = StyleSheet.create({ filter: { marginHorizontal: spacings.sm, marginBottom: spacings.xs } })
