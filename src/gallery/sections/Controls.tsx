import { useState } from 'react'
import GridLayout from '@/ui/base/GridLayout'
import Icon from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import PillToggle from '@/ui/buttons/PillToggle'
import SearchField from '@/ui/form/SearchField'
import Specimen from '../Specimen'

const options = ['transfers', 'cards', 'checks', 'patrimony', 'goal-savings', 'exchange-rate', 'service-payments']
const cell = { alignItems: 'center', gap: 8, padding: 16 } as const
const texts = { placeholder: 'Search', cancelButtonText: 'Cancel' }

const renderOption = (name: string) => (
  <>
    <Icon name={name} size="lg" />
    <Text type="caption">{name}</Text>
  </>
)

export default function Controls() {
  const [value, setValue] = useState('')
  return (
    <>
      <Specimen label={`Search field: "${value}"`}>
        <SearchField {...texts} resettable inputProps={{ textInputProps: { value, onChangeText: setValue } }} />
        <SearchField {...texts} inputProps={{ textInputProps: { value: 'Electricity' } }} />
        <SearchField {...texts} disabled />
      </Specimen>
      <Specimen label="Pill toggle" row>
        <PillToggle label="Debits" active onToggle={() => {}} />
        <PillToggle label="Credits" onToggle={() => {}} />
      </Specimen>
      <Specimen label="Grid" flush>
        <GridLayout data={options} itemStyle={cell} renderItem={renderOption} />
      </Specimen>
      <Specimen label="Grid without borders" flush>
        <GridLayout data={options.slice(0, 4)} columns={4} borderLess itemStyle={cell} renderItem={renderOption} />
      </Specimen>
    </>
  )
}
