import { useIntl } from 'react-intl'
import { ScrollView, View } from 'react-native'
import type { PatrimonyType } from '@/api/records/patrimony'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Text, { type TextColor } from '@/ui/base/Text'
import { RadialBar } from '@/ui/charts/Charts'
import ListGroup from '@/ui/lists/ListGroup'
import { OfficialNote, PositionAmount } from './PositionAmount'
import type { Total } from './types'

type Colors = Record<PatrimonyType | 'label' | 'ringLabel', TextColor> &
  Record<'outerRing' | 'innerRing' | 'ringStroke', string> & { divider?: string }

const onWhite = (theme: Theme): Colors => ({
  ringLabel: 'dark',
  outerRing: theme.color('primary'),
  innerRing: theme.color('dark', 'main', 'primary'),
  ringStroke: theme.color('dark', 'light', 'secondary'),
  assets: 'primary',
  liabilities: 'dark-light',
  other: 'dark',
  label: 'dark-light',
  divider: theme.color('dark', 'lighter'),
})

const onGradient = (theme: Theme): Colors => ({
  ringLabel: 'white',
  outerRing: theme.color('common', 'white'),
  innerRing: theme.color('warning'),
  ringStroke: theme.color('common', 'white', 'secondary'),
  assets: 'white',
  liabilities: 'warning',
  other: 'white',
  label: 'white',
})

type Props = {
  totals: readonly (Total & { type: PatrimonyType })[]
  // The rest is for an edition's theme to set.
  contrast?: boolean
  colors?: Partial<Colors>
  barWidth?: number
}

function IntegratedPositionTotal({
  totals,
  contrast = true,
  colors,
  barWidth = 10,
  theme,
  style,
}: Themed<Props, typeof styles>) {
  const intl = useIntl()
  const look = { ...(contrast ? onWhite : onGradient)(theme), ...colors }
  const label = (type: PatrimonyType) => intl.formatMessage({ id: `integratedPosition.${type}` })
  const official = (type: PatrimonyType) => totals.find(total => total.type === type)?.official?.amount
  const [assets, liabilities] = [official('assets'), official('liabilities')]
  const bar = { width: barWidth, strokeColor: look.ringStroke, labelColor: look.ringLabel }

  return (
    <ScrollView
      tabIndex={0}
      alwaysBounceVertical={false}
      style={[style.page, style.parent]}
      contentContainerStyle={style.content}
    >
      {assets !== undefined && liabilities !== undefined && (
        <View style={style.rings}>
          <RadialBar
            outerValue={Math.abs(assets)}
            innerValue={Math.abs(liabilities)}
            outerBar={{ ...bar, color: look.outerRing, label: label('assets') }}
            innerBar={{ ...bar, color: look.innerRing, label: label('liabilities') }}
            gap={barWidth}
          />
        </View>
      )}
      <ListGroup
        row
        items={totals}
        dividerColor={look.divider}
        renderItem={({ type, ...total }) => (
          <View testID={`total-${type}`}>
            <DIntegratedTotalSection label={label(type)} total={total} color={look[type]} labelColor={look.label} />
          </View>
        )}
      />
      {totals.some(total => total.official) && <OfficialNote color={look.label} />}
    </ScrollView>
  )
}
IntegratedPositionTotal.displayName = 'IntegratedPositionTotal'

type SectionProps = { label: string; total: Total; color: TextColor; labelColor: TextColor }

/** The official total, or else one amount for each currency. */
function DIntegratedTotalSection({ label, total: { official, items = [] }, color, labelColor }: SectionProps) {
  const [first, ...others] = official ? [{ ...official, isOfficial: true }] : items
  return (
    <View style={section.lines}>
      <ListGroup.Item row label={label} color={labelColor}>
        {first ? <PositionAmount {...first} type="headline" color={color} /> : <Text color={color}>-</Text>}
      </ListGroup.Item>
      {others.map(other => (
        <PositionAmount key={other.currency} {...other} type="headline" color={color} />
      ))}
    </View>
  )
}
DIntegratedTotalSection.displayName = 'IntegratedPosition.Total.Section'

const section = StyleSheet.create({ lines: { rowGap: spacings.xs } })

const styles = (theme: Theme, { contrast = true }: Props) =>
  StyleSheet.create({
    page: { backgroundColor: contrast ? theme.color('common', 'white') : 'transparent' },
    content: { paddingTop: spacings.sm, paddingHorizontal: spacings.md },
    rings: { width: '72%', alignSelf: 'center', marginVertical: spacings.sm },
  })

export default inject(IntegratedPositionTotal, styles)
