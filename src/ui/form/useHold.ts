import { use, useLayoutEffect } from 'react'
import { Submission } from './formContexts'

/** For a field that is busy with its value, such as a picture: going on waits for it. */
export function useHold(isBusy: boolean) {
  const { hold } = use(Submission)
  useLayoutEffect(() => (isBusy ? hold() : undefined), [isBusy, hold])
}
