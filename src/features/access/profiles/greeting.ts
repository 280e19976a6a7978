import type { IntlShape } from 'react-intl'
import type { Profile } from '@/reducers/profiles/types'
import { getFirstWord } from '@/utils/formatters'

/** Until the bank has told the name to greet by, the user's own name serves. */
export const greeting = (intl: IntlShape, { welcomeName, name }: Pick<Profile, 'welcomeName' | 'name'>) =>
  intl.formatMessage({ id: 'app.hello' }, { name: getFirstWord(welcomeName || name) })
