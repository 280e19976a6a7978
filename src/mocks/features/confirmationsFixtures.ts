import * as samples from '../replies/errors'

export const confirmationsFixtures = {
  confirmation: { raw: samples.confirmation },
}
