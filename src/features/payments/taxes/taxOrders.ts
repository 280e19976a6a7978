import { rupeTransfer } from '@/features/transfers/actions'
import { today, todayAtEarliest } from '@/ui/dates/days'
import { rupeServicePayment } from '../actions'
import type { DatedTaxPaymentParams } from '../params'

export function directTaxPayment(payment: DatedTaxPaymentParams) {
  const { amount, reference, account, reusing, resetNavigation } = payment
  const fields = { amount, reference, account: account.number }
  return rupeServicePayment(fields, {
    summary: { routeName: 'TaxesPaymentsSummary', params: { ...payment, transferDate: today() } },
    status: {
      routeName: 'TaxesPaymentsStatus',
      params: { type: 'taxes', reusing, resetNavigation, fields, paidFrom: account.number },
    },
  })
}

/** `optional` tells the summary whether to show the description and the e-mail, which are sent in any case. */
export function taxTransfer(payment: DatedTaxPaymentParams, optional: boolean) {
  const { account, reusing, resetNavigation } = payment
  const { amount, reference, taxIdNumber, destinationAccount, beneficiaryName, description, originEmail } = payment
  const transferDate = todayAtEarliest(payment.transferDate)
  const body = {
    ...{ currency: account.currency, amount, reference, taxIdNumber, destinationAccount, beneficiaryName },
    ...{ description, originEmail, type: 'taxes', transferDate },
  }
  const fields = { originAccount: account.number, ...body }

  return rupeTransfer(
    { accountNumber: account.number, ...body },
    {
      summary: { routeName: 'TaxesPaymentsSummary', params: { ...payment, transferDate, optional } },
      status: {
        routeName: 'TaxesPaymentsStatus',
        params: { type: 'taxesTransfer', reusing, resetNavigation, fields, paidFrom: account.number },
      },
    },
  )
}
