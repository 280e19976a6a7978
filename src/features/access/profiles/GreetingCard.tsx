import type { ComponentProps } from 'react'
import { useIntl } from 'react-intl'
import type { Profile } from '@/reducers/profiles/types'
import { useTitleRef } from '@/ui/base/Title'
import ErrorBoundary from '@/ui/screen/ErrorBoundary'
import { getFirstWord } from '@/utils/formatters'
import { DProfileCard } from './ProfileCard'

type Look = Pick<ComponentProps<typeof DProfileCard>, 'orientation' | 'avatarSize' | 'onPress' | 'style'>
type Props = Look & { profile: Profile }

/** Greets a saved user on the way to the login, which must stay open if the greeting can't be drawn. */
export function GreetingCard(props: Props) {
  return (
    <ErrorBoundary key={props.profile.userId} fallback={null}>
      <Greeting {...props} />
    </ErrorBoundary>
  )
}

function Greeting({ profile: { name, welcomeName, image, contract, lastLogin, database }, ...look }: Props) {
  // Until the bank has told the name to greet by, the user's own name serves.
  const message = useIntl().formatMessage({ id: 'app.hello' }, { name: getFirstWord(welcomeName || name) })
  const title = useTitleRef()
  return <DProfileCard {...{ name, image, contract, database, message }} titleRef={title} time={lastLogin} {...look} />
}
