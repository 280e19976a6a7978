import { useCallback, useState } from 'react'
import { Animated } from 'react-native'
import type { CardMovement } from '@/api/records/cards'
import { Inert } from '@/navigation/views/Inert'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { between, useProgress } from '@/ui/base/useProgress'
import ScrollableList, { type ScrollableListProps } from '@/ui/lists/ScrollableList'
import CardsMovementModal from './CardsMovementModal'
import MovementsListItem from './MovementsListItem'

type Props = {
  cardNumber: string
  listProps: Omit<ScrollableListProps<CardMovement>, 'renderItem'>
  isVisible: boolean
}

/** A panel that fills its parent, and slides out at the bottom. */
export default function CardsMovementsList({ cardNumber, listProps, isVisible }: Props) {
  const theme = useTheme()
  const [height, setHeight] = useState(0)
  const translateY = between(useProgress(isVisible, 200), height, 0)
  const [opened, setOpened] = useState<CardMovement>()
  const [isModalVisible, setModalVisible] = useState(false)

  const renderItem = useCallback(({ item }: { item: CardMovement }) => {
    function open() {
      setOpened(item)
      setModalVisible(true)
    }
    return <MovementsListItem item={item} onPress={open} />
  }, [])

  return (
    <Animated.View
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.panel, { backgroundColor: theme.color('dark', 'lightest'), transform: [{ translateY }] }]}
    >
      <Inert unless={isVisible}>
        <ScrollableList
          key={cardNumber}
          testID="cardMovements"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.rows}
          {...listProps}
          renderItem={renderItem}
        />
      </Inert>
      {opened && (
        <CardsMovementModal
          details={opened}
          isModalVisible={isModalVisible}
          onModalClose={() => setModalVisible(false)}
        />
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFillObject,
    borderTopLeftRadius: spacings.sm,
    borderTopRightRadius: spacings.sm,
    overflow: 'hidden',
  },
  rows: { paddingVertical: spacings.xxs },
})
