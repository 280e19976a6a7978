import { getSelectedProfile } from '@/reducers/profiles/selectors'
import type { RootState } from '@/reducers/root'

/** In days: the default window of the movement filters, and the widest. */
export const getMovementSearchPeriod = (state: RootState) => getSelectedProfile(state)?.movementSearchPeriod
