import { useIntl } from 'react-intl'
import type { CoreVersion } from '@/api/records/configuration'
import { describeDatabase } from '@/features/access/profiles/describeDatabase'
import Button from '@/ui/buttons/Button'
import Picker from '@/ui/form/Picker'

type Props = { databases: CoreVersion[]; chosen: CoreVersion; onChoose: (database: CoreVersion) => void }

export function DatabasePicker({ databases, chosen, onChoose }: Props) {
  const intl = useIntl()
  return (
    <Picker
      testID="database"
      label={intl.formatMessage({ id: 'auth.database' })}
      data={databases.map(database => ({ label: describeDatabase(database), value: database }))}
      value={chosen}
      onValueChange={onChoose}
      style={{ alignSelf: 'center' }}
    >
      <Button.SelectLink>{describeDatabase(chosen)}</Button.SelectLink>
    </Picker>
  )
}
