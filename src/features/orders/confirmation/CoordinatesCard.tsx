import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import type { CoordinatesLayout, InputType } from '@/api/records/configuration'
import type { AskedCell } from '@/api/records/confirmation'
import { inject, type Themed } from '@/theme/inject'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text from '@/ui/base/Text'
import InputGroup from '@/ui/form/InputGroup'
import PositionBox, { BOX_SIDE } from './PositionBox'
import Question from './Question'

type Props = {
  template: CoordinatesLayout
  positions: AskedCell[]
  inputSettings: { type?: InputType }
  onSubmit: (characters: string[]) => unknown
}

/** Only the asked places get an `index`, line by line and left to right: the order of the answer. */
function numberBoxes(cells: AskedCell[], places: number[]) {
  let next = 0
  return cells.map(({ row, column, positions }) => ({
    name: `${row}${column}`,
    places: places.map(position => ({ position, index: positions.includes(position) ? next++ : undefined })),
  }))
}

export function DConfirmationsCoordinatesCard({
  template,
  positions,
  inputSettings,
  onSubmit,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const places = Array.from({ length: template.cellSize }, (_, index) => index + 1)

  return (
    <Question type="coordinatesCard">
      <View style={style.card}>
        <View aria-hidden style={style.line}>
          <View style={style.name} />
          {places.map(position => (
            <Text key={position} type="caption" color="dark-light-solid" align="center" style={style.heading}>
              {`${position}º`}
            </Text>
          ))}
        </View>
        <InputGroup
          title={intl.formatMessage({ id: 'confirmations.coordinatesCard.title' })}
          data={numberBoxes(positions, places)}
          onSubmit={onSubmit}
          renderItem={({ item: cell, ...boxes }) => (
            <View style={style.line}>
              <Text type="bodybold" style={style.name}>
                {cell.name}
              </Text>
              {cell.places.map(({ position, index }) =>
                index === undefined ? (
                  <View key={position} style={style.notAsked} />
                ) : (
                  <PositionBox
                    key={position}
                    boxes={boxes}
                    index={index}
                    type={inputSettings.type}
                    label={`${cell.name}, ${intl.formatMessage({ id: 'form.character' }, { position })}`}
                  />
                ),
              )}
            </View>
          )}
        />
      </View>
    </Question>
  )
}
DConfirmationsCoordinatesCard.displayName = 'Confirmations.CoordinatesCard'

const styles = (theme: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center', rowGap: spacings.xs, marginBottom: scale.vertical(spacings.md) },
    line: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.xs },
    name: { minWidth: scale.vertical(spacings.lg) },
    heading: { width: BOX_SIDE },
    notAsked: {
      width: BOX_SIDE,
      height: BOX_SIDE,
      borderRadius: scale.vertical(spacings.xs),
      backgroundColor: theme.color('dark', 'lighter'),
    },
  })

export default inject(DConfirmationsCoordinatesCard, styles)
