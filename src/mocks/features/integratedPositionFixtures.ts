import { normalizer } from '@/features/finances/integratedPosition/normalizer'
import { getIntegratedPosition } from '../replies/integratedPosition'

export const integratedPositionFixtures = {
  getIntegratedPosition: {
    withOptions: {
      raw: getIntegratedPosition.withOptions,
      normalized: normalizer.positions(getIntegratedPosition.withOptions),
    },
    default: { raw: getIntegratedPosition.default, normalized: normalizer.positions(getIntegratedPosition.default) },
  },
}
