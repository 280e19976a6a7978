import { useState } from 'react'
import { View } from 'react-native'
import { createStackNavigator } from '@/navigation/createStackNavigator'
import { IndependentNavigator } from '@/navigation/IndependentNavigator'
import Text from '@/ui/base/Text'
import Button from '@/ui/buttons/Button'
import LoaderIndicator from '@/ui/progress/LoaderIndicator'
import EmptyState from '@/ui/screen/EmptyState'
import Preloader from '@/ui/screen/Preloader'
import Specimen from '../Specimen'

function Preloading() {
  const [visit, setVisit] = useState(0)
  const [ids, setIds] = useState<string[]>([])
  const actions = { data: () => setIds(['a']), 'no data': () => setIds([]), again: () => setVisit(visit + 1) }
  return (
    <>
      <Specimen label="Preloader" flush style={{ height: 140, overflow: 'hidden' }}>
        <Preloader
          key={visit}
          watch={ids}
          waitFor={(_, current, done) => done(current.length > 0)}
          empty={<EmptyState titleId="app.unavailable" messageId="app.unavailable.message" />}
        >
          <Text align="center">What the screen shows</Text>
        </Preloader>
      </Specimen>
      <Specimen label="The bank's reply" row>
        {Object.entries(actions).map(([name, onPress]) => (
          <Button key={name} type="outline" testID={name} onPress={onPress}>
            {name}
          </Button>
        ))}
      </Specimen>
    </>
  )
}

// A preloader lives in a route.
const preloading = createStackNavigator({ SamplePreloading: { screen: Preloading } })

export default function Feedback() {
  return (
    <>
      <Specimen label="Spinner" row>
        <LoaderIndicator />
        <LoaderIndicator outerBarColor="success" middleBarColor="primary-light" innerBarColor="warning" />
      </Specimen>
      <Specimen label="Empty state with icon and link" flush style={{ height: 320 }}>
        <EmptyState icon="current-accounts" titleId="app.unavailable" messageId="app.unavailable.message">
          <EmptyState.Link linkId="app.back" onPress={() => {}} />
        </EmptyState>
      </Specimen>
      <Specimen label="Empty state" flush style={{ minHeight: 140 }}>
        <EmptyState titleId="app.unavailable" messageId="app.unavailable.message" />
      </Specimen>
      <View style={{ height: 320 }}>
        <IndependentNavigator navigator={preloading} />
      </View>
    </>
  )
}
