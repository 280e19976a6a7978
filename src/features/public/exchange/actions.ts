import { foreignCurrenciesOperations } from '@/api/groups/foreignCurrencies'
import { plainRequest } from '@/api/plainRequest'
import type { AppThunk } from '@/reducers/hooks'
import { getShownProfile } from '@/reducers/profiles/selectors'
import { getApiParams } from '@/reducers/system'
import { today } from '@/ui/dates/days'
import { normalizer } from './normalizer'
import { getRateTypes } from './selectors'
import { GET_EXCHANGE_RATES, type RatesMeta } from './types'

/** Today's rates of every configured type. */
export const getExchangeRates =
  (baseCurrency: string, coreVersion: string | undefined): AppThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const state = getState()
    const configured = getApiParams(state)
    const date = today()
    return dispatch({
      type: GET_EXCHANGE_RATES.DEFAULT,
      // Not by the REST client's function, which joins the types with commas: the bank reads a repeated key.
      request: plainRequest(foreignCurrenciesOperations.getExchangeRates, {
        params: {
          baseCurrency,
          date,
          types: getRateTypes(state).map(({ type }) => type),
          channel: configured?.channel,
          coreVersion: coreVersion || getShownProfile(state)?.database?.id || configured?.coreVersion,
        },
      }),
      onSuccess: normalizer.types,
      meta: { date, baseCurrency } satisfies RatesMeta,
    })
  }
