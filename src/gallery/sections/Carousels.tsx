/*
 * Shows the carousel in three set-ups: steered from outside, looping with its neighbours visible,
 * and playing by itself. Only the first has its page held in state here; the others are given no
 * index and no change handler.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacings } from '@/theme/spacings'
import Card from '@/ui/base/Card'
import LinearGradient from '@/ui/base/LinearGradient'
import Text from '@/ui/base/Text'
import Carousel from '@/ui/lists/Carousel'
import Specimen from '../Specimen'

const accounts = ['Household', 'Savings', 'Holidays', 'Business']
/**
 * The names double as slide text and as the `gradient` prop, so `as const` is needed to keep them
 * literal types.
 */
const gradients = ['primary', 'secondary', 'tertiary'] as const

export default function Carousels() {
  // Counts from zero: 1 opens on "Savings", and the label adds one to read "page 2". The carousel
  // reports a move through onIndexChange and gets the value back as nextIndex, so both ends must
  // stay wired for label and slide to agree.
  const [index, setIndex] = useState(1)
  // Slides in the first two samples set their own height. Those in the third use flex instead and
  // fill the 200 that the specimen's style provides.
  return (
    <>
      <Specimen label={`Buttons and indicator; page ${index + 1}`} flush>
        <Carousel
          testID="accounts"
          data={accounts}
          nextIndex={index}
          onIndexChange={setIndex}
          showButtons
          showPagination
          renderItem={({ item }) => (
            <View style={[styles.centred, { height: 80 }]}>
              <Text type="title">{item}</Text>
            </View>
          )}
        />
      </Specimen>
      <Specimen label="Looping, with its neighbours in sight" gradient flush style={{ paddingTop: spacings.md }}>
        <Carousel
          testID="cards"
          data={accounts}
          loop
          contrast
          showPagination
          itemWidthRatio={0.8}
          inactiveSlideScale={0.9}
          renderItem={({ item }) => (
            <Card style={[styles.centred, { height: 120 }]}>
              <Text type="headline">{item}</Text>
            </Card>
          )}
        />
      </Specimen>
      <Specimen label="Playing by itself, with a floating indicator" flush style={{ height: 200 }}>
        <Carousel
          testID="playing"
          data={gradients}
          loop
          autoplay
          useFlexContainer
          showPagination
          paginationFloat
          renderItem={({ item }) => (
            <LinearGradient gradient={item} style={[styles.centred, { flex: 1 }]}>
              <Text type="title" color="white">
                {item}
              </Text>
            </LinearGradient>
          )}
        />
      </Specimen>
    </>
  )
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } })
