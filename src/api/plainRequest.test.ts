import { cardsOperations } from './groups/cards'
import { transfersOperations } from './groups/transfers'
import { usersOperations } from './groups/users'
import { plainRequest } from './plainRequest'

test('an operation is described in the order that the log keeps, and each id is one segment', () => {
  const request = plainRequest(cardsOperations.reportUpdatePaymentOption, 'r1', '12/3 4?#', { data: {} })
  expect(JSON.stringify(request)).toBe(
    '{"url":"cards/credit/12%2F3%204%3F%23/payment/option/r1/report","method":"PUT","data":{}}',
  )
})

// Never run: the compiler checks these.
void (() => [
  // @ts-expect-error: the account is missing
  plainRequest(transfersOperations.identifyTransferType),
  // @ts-expect-error: an account number is a text
  plainRequest(transfersOperations.identifyTransferType, 123),
  // @ts-expect-error: another operation's body
  plainRequest(usersOperations.editPin, { data: { pin: '1234' } }),
  // @ts-expect-error: takes no body
  plainRequest(transfersOperations.getRUPEAccounts, { data: {} }),
  // @ts-expect-error: a misspelled parameter
  plainRequest(transfersOperations.getValidateNationalTransfer, '1', { params: { amount: 1, isUrget: true } }),
  // @ts-expect-error: another operation's parameter
  plainRequest(transfersOperations.getRUPEAccounts, { params: { offset: '1' } }),
])
