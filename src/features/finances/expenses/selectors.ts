import { shallowEqual } from 'react-redux'
import type { RootState } from '@/reducers/root'
import type { Figures, MonthlyFigures, RangeQuery } from './types'

const noFigures: Figures = {}
const noHistory: MonthlyFigures[] = []

export const getFigures = ({ expenses }: RootState, range: RangeQuery | undefined): Figures =>
  range && shallowEqual(range, expenses.range) ? expenses : noFigures

export const getHistory = ({ expenses }: RootState, accountNumber: string | undefined) =>
  accountNumber === expenses.historyAccount ? expenses.history : noHistory
