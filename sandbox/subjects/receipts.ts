/*
 * Keeps the receipts of carried-out orders and turns them into PDFs when asked. `issueReceipt`
 * stores the rows in `state.receipts` and returns a link; following it reaches `receiptRoutes`,
 * which finds the receipt by its id and has `toPdf` draw it. Drawing waits until then, so an order
 * itself costs no PDF. `toPdf` needs just a title and rows, and so also serves documents that
 * aren't kept.
 */
import { randomUUID } from 'node:crypto'
import type { OperationLink } from '../../src/api/requestAction.ts'
import { now } from '../calendar.ts'
import type { Customer } from '../customers.ts'
import { invalidField } from '../Refusal.ts'
import type { Route, SignedInCall } from '../route.ts'

type Row = [label: string, value: string]

export type Receipt = { customer: Customer; title: string; rows: Row[] }

const labels = {
  PT: { customer: 'Cliente', date: 'Data', reference: 'Referência' },
  EN: { customer: 'Customer', date: 'Date', reference: 'Reference' },
}

/**
 * Keeps the receipt of the order that came with this call, and gives the link that stands as `report` in its result. It
 * is asked for below the order's own path and by the same method, whatever that is.
 */
export function issueReceipt(call: SignedInCall, title: string, rows: Row[]): OperationLink {
  const { state, customer, language, method, path } = call
  // One id with three uses: the key in the state, the reference printed on the receipt, and part
  // of the link.
  const id = randomUUID()
  const label = labels[language]
  const date = new Date(now(state)).toLocaleString(language === 'PT' ? 'pt-PT' : 'en-GB')
  // The customer is stored to be compared when the receipt is fetched.
  state.receipts.set(id, {
    customer,
    title,
    rows: [[label.customer, customer.name], ...rows, [label.date, date], [label.reference, id]],
  })
  // A path of `payments/services` gives `payments/services/{id}/report`.
  return { method, path: `${path}/${id}/report` }
}

export async function toPdf({ title, rows }: Omit<Receipt, 'customer'>) {
  // Takes longer to load than the rest of the bank together.
  const { PDFDocument, PageSizes, StandardFonts, rgb } = await import('pdf-lib')
  const document = await PDFDocument.create()
  document.setTitle(title)
  const font = await document.embedFont(StandardFonts.Helvetica)
  const bold = await document.embedFont(StandardFonts.HelveticaBold)
  // The standard fonts cover a small character set, and pdf-lib throws on drawing a letter outside
  // it. Hence the question marks.
  const known = new Set(font.getCharacterSet())
  // With `u` a surrogate pair counts as one letter and gives one question mark; with `s` line
  // breaks are replaced too.
  const printable = (text: string) => text.replace(/./gsu, letter => (known.has(letter.charCodeAt(0)) ? letter : '?'))

  const page = document.addPage(PageSizes.A4)
  const { width, height } = page.getSize()
  const margin = 56
  page.drawRectangle({ x: 0, y: height - 120, width, height: 120, color: rgb(0, 0.44, 0.81) })
  page.drawText(printable(title), { x: margin, y: height - 76, size: 22, font: bold, color: rgb(1, 1, 1) })
  rows.forEach(([label, value], index) => {
    // PDF coordinates start at the bottom of the page, so each row lies 40 points lower by
    // subtracting.
    const y = height - 176 - index * 40
    page.drawText(printable(label), { x: margin, y, size: 11, font, color: rgb(0.3, 0.3, 0.31) })
    page.drawText(printable(value), { x: 220, y, size: 11, font: bold, color: rgb(0.11, 0.11, 0.11) })
    page.drawRectangle({ x: margin, y: y - 16, width: width - 2 * margin, height: 0.5, color: rgb(0.85, 0.88, 0.92) })
  })
  return document.saveAsBase64()
}

/**
 * One route for each method an order may use, as the link repeats it.
 */
export const receiptRoutes = (['POST', 'PUT', 'DELETE'] as const).map(
  (method): Route => ({
    method,
    path: '*/:reportId/report',
    async answer({ state, customer, params }: SignedInCall) {
      const receipt = state.receipts.get(params.reportId ?? '')
      // An unknown id gives undefined here, so it gets the same answer as a receipt of another
      // customer.
      if (receipt?.customer !== customer) throw invalidField('reportId')
      return { report: await toPdf(receipt) }
    },
  }),
)
