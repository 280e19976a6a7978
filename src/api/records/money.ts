/** Amounts are in the currency's main unit. */
export type Money = { amount: number; currency: string }

/** What the bank charges for an operation. */
export type Expense = Money & { description: string }

/** The bank names its charges one by one, or as one total. */
export type Charges = Expense[] | Money

/** Some replies write a number as a text. */
export type Numeric = number | string
