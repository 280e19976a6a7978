import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { CoreVersion } from '@/api/records/configuration'
import { getBankConfig } from '@/features/access/startup/getBankConfig'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { getLanguage } from '@/reducers/locales'

/** The database that a new user logs in to: the bank's first, until another is chosen. */
export function useDatabaseChoice() {
  const dispatch = useAppDispatch()
  const language = useAppSelector(getLanguage)
  const databases = useAppSelector(state => state.bank.coreVersions)
  const [chosen, setChosen] = useState(databases[0])

  // Each database has a configuration of its own.
  function choose(database: CoreVersion) {
    setChosen(database)
    dispatch(getBankConfig(language, database.id))
  }

  // The list may come, or change, while the form is shown.
  const known = useRef(databases.length)
  const startOver = useEffectEvent(() => databases[0] && choose(databases[0]))
  useEffect(() => {
    if (known.current !== databases.length) startOver()
    known.current = databases.length
  }, [databases.length])

  return { databases, chosen, choose }
}
