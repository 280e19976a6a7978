import { foreignCurrenciesOperations } from '@/api/groups/foreignCurrencies'
import { plainRequest } from '@/api/plainRequest'
import type { AppThunk } from '@/reducers/hooks'
import { getShownProfile } from '@/reducers/profiles/selectors'
import { getApiParams } from '@/reducers/system'
import { today } from '@/ui/dates/days'
import { normalizer } from './normalizer'
import { getRateTypes } from './selectors'
import { GET_EXCHANGE_RATES, type RatesMeta } from './types'

type RatesQuery = { baseCurrency: string; date?: string; types?: string[]; channel?: string; coreVersion?: string }

/** Today's rates of every configured type, unless others are asked for. */
export const getExchangeRates =
  ({ baseCurrency, date = today(), types, channel, coreVersion }: RatesQuery): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState()
    const configured = getApiParams(state)
    return dispatch({
      type: GET_EXCHANGE_RATES.DEFAULT,
      // Not by the REST client's function, which joins the types with commas: the bank reads a repeated key.
      request: plainRequest(foreignCurrenciesOperations.getExchangeRates, {
        params: {
          baseCurrency,
          date,
          types: types ?? getRateTypes(state).map(({ type }) => type),
          channel: channel ?? configured?.channel,
          coreVersion: coreVersion || getShownProfile(state)?.database?.id || configured?.coreVersion,
        },
      }),
      onSuccess: normalizer.types,
      meta: { date, baseCurrency } satisfies RatesMeta,
    })
  }
