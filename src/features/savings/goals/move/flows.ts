/** The three flows that move money between a goal and an account or another goal. */
export const flows = {
  reinforce: {
    titleId: 'savings.reinforce',
    operationType: 'reinforce',
    route: 'SavingsReinforce',
    amountRoute: 'SavingsReinforceStepOne',
    summaryRoute: 'SavingsReinforceSummary',
  },
  mobilize: {
    titleId: 'savings.title.mobilize',
    operationType: 'mobilize',
    route: 'SavingsMobilize',
    amountRoute: 'SavingsMobilizeStepOne',
    summaryRoute: 'SavingsMobilizeSummary',
  },
  finish: {
    titleId: 'savings.title.finish',
    operationType: 'mobilize',
    route: 'SavingsFinish',
    amountRoute: 'SavingsFinishStepOneContainer',
    summaryRoute: 'SavingsFinishSummaryContainer',
  },
} as const

export type Flow = keyof typeof flows

/** The other side's kind, the amount and the summary. */
export const stepsOf = (skipToStepOne?: boolean) => (skipToStepOne ? 2 : 3)
