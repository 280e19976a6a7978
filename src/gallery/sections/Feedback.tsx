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
  const [outcome, setOutcome] = useState('failed')
  const status = outcome === 'waiting' || outcome === 'failed' ? outcome : 'loaded'
  return (
    <>
      <Specimen label="Preloader" flush style={{ height: 420, overflow: 'hidden' }}>
        <Preloader
          load={{ status, hasLoaded: status === 'loaded', reload: async () => setOutcome('data') }}
          empty={outcome === 'empty' && <EmptyState titleId="checks.title" messageId="empty.checks" />}
        >
          <Text align="center">What the screen shows</Text>
        </Preloader>
      </Specimen>
      <Specimen label="The load" row>
        {['waiting', 'data', 'empty', 'failed'].map(name => (
          <Button key={name} type="outline" testID={name} onPress={() => setOutcome(name)}>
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
      <View style={{ height: 660 }}>
        <IndependentNavigator navigator={preloading} />
      </View>
    </>
  )
}
