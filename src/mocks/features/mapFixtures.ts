import { normalizer } from '@/features/public/map/normalizer'
import * as samples from '../replies/map'

export const mapFixtures = {
  getMarkers: { raw: samples.getMarkers, normalized: normalizer.markers({ markers: samples.getMarkers }) },
}
