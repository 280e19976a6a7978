import { normalizer } from '@/features/accounts/movements/normalizer'
import { getMovementDetails, getMovements } from '../replies/movements'

export const movementFixtures = {
  getMovements: {
    current: { raw: getMovements.current, normalized: normalizer.movements({ movements: getMovements.current }) },
    term: { raw: getMovements.term, normalized: normalizer.movements({ movements: getMovements.term }) },
    credit: { raw: getMovements.credit, normalized: normalizer.movements({ movements: getMovements.credit }) },
  },
  getMovementDetails: {
    current: { raw: getMovementDetails.current },
    term: { raw: getMovementDetails.term },
  },
}
