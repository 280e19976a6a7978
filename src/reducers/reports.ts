import { createAction, createReducer } from '@reduxjs/toolkit'
import { asyncActionType } from '@/api/asyncActionType'
import type { ReportDocument } from '@/api/records/reports'
import type { Fulfilled, Method, RequestAction } from '@/api/requestAction'
import { clearCustomerData } from './clear'

export const GET_REPORT = asyncActionType('GET_REPORT')
export const GET_REPORT_WEB = asyncActionType('GET_REPORT_WEB')

// The link of a card's monthly closing comes with its method in lower case.
const isGet = (method: string) => /^get$/i.test(method)

/** Fetches a receipt or a statement. With a key it is kept beside the others, without one under "report". */
export const getReport = (path: string, method: Method, key?: string): RequestAction<ReportDocument> => ({
  type: GET_REPORT.DEFAULT,
  request: { url: path, method, ...(!isGet(method) && { data: {} }) },
  meta: { key },
})

export const clearReport = createAction('CLEAR_REPORT')

type ReportMeta = { key?: string } | undefined

/** PDF documents in Base64. */
const initialState: Record<string, string> = { report: '' }

export const reportsReducer = createReducer(initialState, builder => {
  builder
    .addCase(GET_REPORT.FULFILLED, (state, { payload, meta }: Fulfilled<ReportDocument, ReportMeta>) => ({
      ...state,
      [meta?.key || 'report']: payload.report,
    }))
    .addCase(clearReport, () => initialState)
    .addCase(clearCustomerData, () => initialState)
})
