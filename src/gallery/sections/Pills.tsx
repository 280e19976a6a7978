/*
 * Lays out pills, a pill group, list groups and an accordion as gallery specimens. Two small
 * tables feed the lists: `details` fills the rows and the accordion, `figures` the gradient and
 * the column layouts, so a change to either shows in two specimens. Only the pill group is tied to
 * state; the loose pills get `doNothing`, and their look is fixed by their props.
 */
import { useState } from 'react'
import Text from '@/ui/base/Text'
import Pill from '@/ui/buttons/Pill'
import PillGroup from '@/ui/buttons/PillGroup'
import Accordion from '@/ui/lists/Accordion'
import ListGroup from '@/ui/lists/ListGroup'
import { doNothing } from '../doNothing'
import Specimen from '../Specimen'

/**
 * Each label is also its pill's `testID`, so the labels have to differ from one another and from
 * the ids of the loose pills.
 */
const periods = ['Once', 'Daily', 'Weekly', 'Monthly', 'Quarterly', 'Half-yearly', 'Yearly']
/**
 * The last value is a long one: both places that draw it pass `numberOfLines={0}`, which in React
 * Native means no limit on lines.
 */
const details = [
  { label: 'To', value: 'Maria Fernandes' },
  { label: 'Amount', value: '€1,250.00' },
  { label: 'Description', value: 'Rent for May and the share of the new lift in the building' },
]
/**
 * The order counts on the gradient, where `alignRight={index > 0}` is false for the term (index 0)
 * and true for the rate (index 1).
 */
const figures = [
  { label: 'Term', value: '180 days' },
  { label: 'Interest rate', value: '2.75%' },
]

export default function Pills() {
  // An index into `periods`: 3 starts the group on 'Monthly'. `onChange` drops its first argument
  // and stores the second, so choosing 'Weekly' puts 2 here.
  const [period, setPeriod] = useState(3)
  return (
    <>
      <Specimen label="Pills" row>
        <Pill label="Active" active testID="active" onPress={doNothing} />
        <Pill label="Inactive" testID="inactive" onPress={doNothing} />
        <Pill label="Disabled" disabled testID="disabled" onPress={doNothing} />
        <Pill label="Share" iconLeft="share" iconSize="sm" active testID="left" onPress={doNothing} />
        <Pill label="More" iconRight="chevron-down" iconSize="xs" testID="right" onPress={doNothing} />
      </Specimen>
      <Specimen label="Pill group">
        <PillGroup
          data={periods}
          selectedIndex={period}
          onChange={(_, index) => setPeriod(index)}
          renderItem={(label, active, onPress) => (
            <Pill label={label} active={active} onPress={onPress} testID={label} />
          )}
        />
      </Specimen>
      <Specimen label="List group in rows">
        <ListGroup
          row
          items={details}
          renderItem={({ label, value }) => (
            <ListGroup.Item row label={label}>
              <Text type="callout" align="right" numberOfLines={0}>
                {value}
              </Text>
            </ListGroup.Item>
          )}
        />
      </Specimen>
      <Specimen label="Side by side, on the gradient" gradient>
        <ListGroup
          noDivider
          items={figures}
          renderItem={({ label, value }, index) => (
            <ListGroup.Item label={label} color="white" disabled alignRight={index > 0}>
              <Text color="white">{value}</Text>
            </ListGroup.Item>
          )}
        />
      </Specimen>
      <Specimen label="Accordion" style={{ gap: 0 }}>
        <Accordion
          sections={details}
          header={({ label }) => <Text type="bodybold">{label}</Text>}
          content={({ value }) => (
            <Text type="callout" numberOfLines={0} style={{ paddingBottom: 12 }}>
              {value}
            </Text>
          )}
        />
      </Specimen>
      <Specimen label="As a column">
        <ListGroup
          column
          items={figures}
          renderItem={({ label, value }) => (
            <ListGroup.Item label={label}>
              <Text>{value}</Text>
            </ListGroup.Item>
          )}
        />
      </Specimen>
    </>
  )
}
