import { type IntlShape, useIntl } from 'react-intl'
import { View } from 'react-native'
import type { GoalSaving } from '@/api/records/savings'
import { labelOf } from '@/i18n/labelOf'
import { useTheme } from '@/theme/Provider'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Text from '@/ui/base/Text'
import ProgressBar from '@/ui/progress/ProgressBar'
import { formatAmount } from '@/utils/formatters'
import { exactAmount } from '../amounts'

function legendOf(saving: GoalSaving, intl: IntlShape): [left?: string, right?: string] {
  const { currentAmount, total, transferState, recurringValue, recurringFrequency, objectiveDate } = saving
  if (currentAmount >= total) return [intl.formatMessage({ id: 'savings.details.completed' })]
  if (transferState === 'suspended') return [intl.formatMessage({ id: 'savings.details.suspended' })]
  if (transferState !== 'scheduled' || !recurringFrequency) return []
  const rhythm = labelOf(intl, 'app', recurringFrequency) ?? ''
  return [`${formatAmount(recurringValue, intl)} ${rhythm}`.trim(), objectiveDate]
}

/** How far a goal has come. */
export default function DSavingsItem({ saving }: { saving: GoalSaving }) {
  const intl = useIntl()
  const theme = useTheme()
  const { name, currentAmount, total } = saving
  const [left, right] = legendOf(saving, intl)

  return (
    <View style={styles.item}>
      <Text type="bodybold" numberOfLines={2}>
        {name}
      </Text>
      <View style={styles.row}>
        <Text type="callout">{exactAmount(currentAmount, intl)}</Text>
        <Text type="callout" color="dark-light-solid">
          {exactAmount(total, intl)}
        </Text>
      </View>
      <ProgressBar
        aria-label={name}
        max={total}
        value={currentAmount}
        height="xxs"
        progressColor={theme.color('success')}
      />
      {left && (
        <View style={styles.row}>
          <Text type="caption" color="dark-light-solid" numberOfLines={2}>
            {left}
          </Text>
          <Text type="caption" color="dark-light-solid">
            {right}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  item: { rowGap: spacings.xs },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacings.xs },
})
