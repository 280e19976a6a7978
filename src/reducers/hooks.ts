import type { Dispatch, Middleware } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import type { Fulfilled, RequestAction } from '@/api/requestAction'
import type { RootState } from './root'

/** What the dispatch of a request resolves to. When the request fails it rejects with the unlocalised `Failure`. */
export type Outcome<Value> = { value: Value; action: Fulfilled<Value, unknown> }

export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result

/** A caller that doesn't wait for a request or a thunk need not catch its failure: the chain has. */
export type AppDispatch = {
  <Value>(action: RequestAction<Value>): Promise<Outcome<Value>>
  <Result>(thunk: AppThunk<Result>): Result
} & Dispatch

export type AppMiddleware = Middleware<object, RootState, AppDispatch>

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
