/*
 * Takes a visitor without a login through the opening of an account: conditions and consent,
 * personal data, codes by SMS and e-mail, the choice of a counter, documents, summary and result.
 * The helpers each cover one stretch and must be called in that order, as each starts on the
 * screen where the one before ended. The first test checks the full path and the request it sends;
 * the other two switch the counter step off and look at refused, pending and unknown outcomes.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { Bank } from '../sandbox/Bank.ts'
import { openLogin, settled, shown, typePin } from './support/steps.ts'
import { expect, test } from './support/test.ts'

/**
 * The keys are also the test ids of the fields: reachPersonalData fills the form by looping over
 * them.
 */
const applicant = {
  name: 'Joana Pires',
  fiscalIdentification: '123456789',
  identificationNumber: 'AB1234',
  phoneCountryCode: '351',
  phone: '910000021',
  email: 'joana@example.com',
}

/**
 * The text after %PDF tells the files apart later, since all of them share the name scan.pdf.
 */
const pdf = (text: string) => ({ name: 'scan.pdf', mimeType: 'application/pdf', buffer: Buffer.from(`%PDF ${text}`) })
const photo = { name: 'cartão.v2.jpg', mimeType: 'image/jpeg', buffer: readFileSync('sandbox/pictures/dawn.pt.jpg') }

async function download(page: Page, testID: string) {
  // The wait is set up before the click, so a download that starts at once is not missed.
  const started = page.waitForEvent('download')
  await shown(page, testID).first().click()
  const file = await started
  // latin1 maps each byte to one character, so even binary content can be compared as a string.
  return { name: file.suggestedFilename(), content: readFileSync(await file.path(), 'latin1') }
}

async function reachPersonalData(page: Page) {
  await openLogin(page)
  await shown(page, 'disclaimer').click()
  for (const index of [0, 1, 2]) {
    // Checked before each click, so submit is seen disabled with none, one and two of the three
    // conditions accepted.
    await expect(shown(page, 'submit')).toBeDisabled()
    await shown(page, `condition-${index}`).click()
  }
  await shown(page, 'submit').click()
  await shown(page, 'consent').click()
  await expect(shown(page, 'submit')).toBeDisabled()
  // Consent alone does not enable submit; the document has to be downloaded as well.
  expect((await download(page, 'gprdLink')).content).toMatch(/^%PDF/)
  await shown(page, 'submit').click()
  for (const [field, text] of Object.entries(applicant)) await shown(page, field).fill(text)
}

async function typeCode(page: Page, bank: Bank, title: RegExp) {
  await expect(page.getByRole('dialog', { name: title })).toBeVisible()
  await settled(page)
  // The code is read only after the dialog has appeared and the page has settled, because the SMS
  // and the e-mail step each need the one then current.
  await typePin(page, bank.answers().otp ?? '')
}

async function confirmCodes(page: Page, bank: Bank) {
  await shown(page, 'continue').click()
  await typeCode(page, bank, /SMS/)
  await typeCode(page, bank, /EMAIL/)
  await expect(shown(page, 'email')).toBeHidden()
}

async function attach(page: Page, id: number, file: typeof photo) {
  await shown(page, `document-${id}`).click()
  const chooser = page.waitForEvent('filechooser')
  await shown(page, 'arrow-to-top').click()
  await (await chooser).setFiles(file)
  await expect(shown(page, 'open')).toBeVisible()
  await shown(page, `document-${id}`).click()
}

/**
 * With the counter step off there are four steps instead of five, and three documents are enough.
 */
async function reachSummaryWithoutCounter(page: Page, bank: Bank) {
  await confirmCodes(page, bank)
  await expect(page.getByText('3/4').filter({ visible: true })).toBeVisible()
  for (const id of [1, 2, 3]) await attach(page, id, pdf(`${id}`))
  await shown(page, 'submit').click()
}

const withoutCounter = { remote: { features: { openBankAccountCounterSelection: false } } }

test('a new customer opens an account, and loses nothing by going back', async ({ page, bank }) => {
  await reachPersonalData(page)
  await confirmCodes(page, bank)
  await shown(page, 'search').click()
  await expect(page.getByText('Caixa automático')).toHaveCount(0)
  await shown(page, 'location-31').click()
  await shown(page, 'continue').click()
  // Attached in the order 4, 1, 2, 3 on purpose: the request must still list them from 1 to 4.
  await attach(page, 4, pdf('employment'))
  await attach(page, 1, pdf('identity'))
  await attach(page, 2, pdf('fiscal'))
  await expect(shown(page, 'submit')).toBeDisabled()
  await attach(page, 3, photo)

  for (const step of ['3/5', '2/5', '1/5']) {
    await shown(page, 'back').click()
    await expect(page.getByText(step).filter({ visible: true })).toBeVisible()
  }
  await shown(page, 'back').click()
  await expect(shown(page, 'agencies')).toBeVisible()
  await settled(page)
  await shown(page, 'submit').click()
  await shown(page, 'consent').click()
  await download(page, 'gprdLink')
  await shown(page, 'submit').click()
  await expect(shown(page, 'name')).toHaveValue(applicant.name)
  // The data survived the way back, but the codes must be confirmed again, while the counter and
  // the documents are kept.
  await confirmCodes(page, bank)
  await expect(shown(page, 'bankCounter')).toContainText('Agência de Coimbra')
  await settled(page)
  await shown(page, 'continue').click()
  await shown(page, 'submit').click()

  await expect(shown(page, 'summary')).toContainText('Rua Ferreira Borges, 77 Coimbra')
  expect(await download(page, 'open')).toEqual({ name: 'scan.pdf', content: '%PDF identity' })
  await shown(page, 'confirm').click()
  await expect(shown(page, 'statusResult')).toContainText('A sua conta foi aberta')
  expect((await download(page, 'report')).name).toBe('01754001.pdf')

  // Both rounds of codes left confirmed entries, so the last two are the ones that belong to this
  // application.
  const [smsSubmissionId, emailSubmissionId] = [...bank.state.openings.confirmed.keys()].slice(-2)
  // Comparing entries instead of objects makes the order of the fields count too, which toEqual
  // ignores in objects.
  expect(Object.entries(bank.requests('open-account').at(-1)?.body ?? {})).toEqual(
    Object.entries({
      channel: 'INT',
      coreVersion: '1102',
      language: 'PT',
      name: 'Joana Pires',
      email: 'joana@example.com',
      phone: '910000021',
      phoneCountryCode: '351',
      identificationNumber: 'AB1234',
      identificationType: '001',
      fiscalIdentification: '123456789',
      files: [
        { id: '1', content: [btoa('%PDF identity')] },
        { id: '2', content: [btoa('%PDF fiscal')] },
        { id: '3', content: [expect.stringMatching(/^iVBORw0KGgo/)] },
        { id: '4', content: [btoa('%PDF employment')] },
      ],
      smsSubmissionId,
      emailSubmissionId,
      branch: '31',
    }),
  )
  expect(bank.requests().filter(({ authorization }) => authorization)).toEqual([])

  await shown(page, 'transactionRight').click()
  await expect(page.getByTestId('home')).toBeVisible()
})

test('a refused application is corrected, and a pending one does not say that the account is open', async ({
  page,
  bank,
}) => {
  bank.configure(withoutCounter)
  // Lists the fiscal number as one that has already applied, so the bank refuses the first
  // attempt; the corrected number gets through.
  bank.state.openings.applicants.push(applicant.fiscalIdentification)
  await reachPersonalData(page)
  await reachSummaryWithoutCounter(page, bank)
  await shown(page, 'confirm').click()
  await expect(page.getByText('Já existe um pedido')).toBeVisible()

  await shown(page, 'transactionLeft').click()
  await shown(page, 'fiscalIdentification').fill('987654321')
  await shown(page, 'idDocument').click()
  await page.getByRole('radio', { name: 'Passaporte' }).click()
  // After the correction the codes are asked for again, but the documents are not: submit works
  // without attaching anything.
  await confirmCodes(page, bank)
  await shown(page, 'submit').click()
  await shown(page, 'confirm').click()

  await expect(shown(page, 'statusResult')).toContainText('está a ser processado')
  await expect(page.getByText('01754002')).toBeVisible()
  await expect(shown(page, 'report')).toBeVisible()
})

test('an application whose outcome is unknown is still there for another try', async ({ page, bank }) => {
  bank.configure(withoutCounter)
  await reachPersonalData(page)
  await reachSummaryWithoutCounter(page, bank)
  // The bank gives no answer, so the app cannot know whether the account was opened and must say
  // so.
  bank.disturb('open-account', { method: 'POST', drop: true })
  await shown(page, 'confirm').click()

  await expect(shown(page, 'statusResult')).toContainText('Não foi possível confirmar o resultado')
  await settled(page)
  await page.goBack()
  // The first retry still meets the dropped request and the second comes after the restore. Each
  // returns to the summary by a different way, the back button and then the button on the result.
  await shown(page, 'confirm').click()
  await expect(shown(page, 'statusResult')).toContainText('Não foi possível confirmar o resultado')
  bank.restore()
  await shown(page, 'transactionLeft').click()
  await shown(page, 'confirm').click()
  await expect(shown(page, 'statusResult')).toContainText('A sua conta foi aberta')
})
