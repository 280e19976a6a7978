/*
 * Supplies the wording for saved payments and transfers that can be viewed, repeated or deleted.
 * The two halves mirror each other, with a title, a message, details and actions for each, and a
 * `type` text that turns a key word into a readable name.
 */
import type { Translations } from '../translations'

/**
 * The branch names of a `select` are compared with the value exactly, so they must be spelt alike
 * in both languages. `phonePayment` gives "Phone charge", and a word without a branch falls to
 * `other` and gives "Payment". In `frequentOperations.transfers.type`, `{bank}` sits inside the
 * `internal` branch, so that kind of transfer needs the bank's name as well as `transferType`.
 */
export const frequentOperations = {
  'frequentOperations.saved': { PT: 'Guardada', EN: 'Saved' },
  'frequentOperations.payments.delete': { PT: 'Eliminar', EN: 'Delete' },
  'frequentOperations.payments.details.destinationAccount': { PT: 'Conta de destino', EN: 'Destination account' },
  'frequentOperations.payments.details.originAccount': { PT: 'Conta de origem', EN: 'Source account' },
  'frequentOperations.payments.details.paymentType': { PT: 'Tipo de pagamento', EN: 'Payment type' },
  'frequentOperations.payments.message': {
    PT: 'Selecione um pagamento para o consultar ou repetir',
    EN: 'Select a payment to view or repeat it',
  },
  'frequentOperations.payments.reuse': { PT: 'Reutilizar', EN: 'Reuse' },
  'frequentOperations.payments.title': { PT: 'Pagamentos Frequentes', EN: 'Frequent Payments' },
  'frequentOperations.payments.type': {
    PT: '{paymentType, select, service {Pagamento de serviços} phonePayment {Recargas telefónicas} phoneAccount {Pagamento de conta telefónica} taxes {Pagamento de impostos} other {Pagamento}}',
    EN: '{paymentType, select, service {Service payment} phonePayment {Phone charge} phoneAccount {Phone account payment} taxes {Taxes payment} other {Payment}}',
  },
  'frequentOperations.transfers.delete': { PT: 'Eliminar', EN: 'Delete' },
  'frequentOperations.transfers.details.destinationAccount': { PT: 'Conta de destino', EN: 'Destination account' },
  'frequentOperations.transfers.details.originAccount': { PT: 'Conta de origem', EN: 'Source account' },
  'frequentOperations.transfers.details.transferType': { PT: 'Tipo de transferência', EN: 'Transfer type' },
  'frequentOperations.transfers.message': {
    PT: 'Selecione uma transferência para a consultar ou repetir',
    EN: 'Select a transfer to view or repeat it',
  },
  'frequentOperations.transfers.reuse': { PT: 'Reutilizar', EN: 'Reuse' },
  'frequentOperations.transfers.title': { PT: 'Transferências Frequentes', EN: 'Frequent Transfers' },
  'frequentOperations.transfers.type': {
    PT: '{transferType, select, internal {Transferência Banco {bank}} national {Transferência Nacional} international {Transferência Internacional} taxes {Transferência de impostos} other {Transferência}}',
    EN: '{transferType, select, internal {Bank {bank} Transfer} national {National Transfer} international {International Transfer} taxes {Taxes transfer} other {Transfer}}',
  },
} satisfies Translations
