/*
 * Tests how documents and links are opened, from a press or a changed prop down to the Expo and
 * React Native calls at the end. The bank's replies are canned, while the store, the thunks and
 * the hook are the real ones, so failures are read from the store's global error. Most steps are
 * asynchronous, hence settle() after a press and before the checks.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { File } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Button, Linking } from 'react-native'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { mockStore } from '@/mocks/mockStore'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import { getReport } from '@/reducers/reports'
import type { DocumentOptions } from './openDocument'
import { callNumber, openLink, sendEmail } from './openLink'
import Report from './Report'
import { useDocument } from './useDocument'

const share = jest.mocked(shareAsync)
const pdf = btoa('%PDF')

// Spies on File and Linking are undone, and the call records of the module mock emptied, so that
// counts such as toHaveBeenCalledTimes(1) start at zero in every test.
afterEach(() => {
  jest.restoreAllMocks()
  jest.clearAllMocks()
})

/**
 * The smallest screen that fetches through useDocument. The hook's answer is dropped, as the tests
 * look at the effects.
 */
function Receipt(options: DocumentOptions) {
  const open = useDocument()
  return <Button title="share" onPress={() => void open(getReport('receipt', 'GET'), options)} />
}

const show = (options: DocumentOptions, reply: Replies[string] = { report: pdf }) =>
  renderInApp(<Receipt {...options} />, { replies: { 'GET receipt': reply } })
/**
 * The pattern ignores case because Button shows its title in capitals on Android.
 */
const press = () => fireEvent.press(screen.getByText(/share/i))

// A number becomes text, a missing name becomes "document", and 300 letters are cut to 60 before
// the extension is added. The slashes pass through openDocument as they are and are replaced when
// the file is written.
test.each([
  [123, '123.pdf'],
  ['../TRF 28/07', '__TRF 28_07.pdf'],
  [undefined, 'document.pdf'],
  ['a'.repeat(300), `${'a'.repeat(60)}.pdf`],
])('the document named %j is shared as %j and then forgotten', async (fileName, name) => {
  const { store } = await show({ fileName })
  await press()
  await settle()
  const file = new File(share.mock.calls[0]?.[0] ?? '')
  expect([file.name, await file.text()]).toEqual([name, '%PDF'])
  expect(store.getState().reports).toEqual({ report: '' })
})

test('a download goes to a viewer and not to the share sheet', async () => {
  const preview = jest.spyOn(File.prototype, 'preview')
  await show({ fileName: 'plan', isDownload: true })
  await press()
  await settle()
  expect(preview).toHaveBeenCalledWith({ mimeType: 'application/pdf' })
  expect(share).not.toHaveBeenCalled()
})

// The reply is held back by hand. The second press meets isBusy and sends nothing, hence one
// request; unmounting then clears isShown, so the late document is dropped unshared.
test('a second press does nothing while the first is served, nor does a reply after the screen has gone', async () => {
  const reply = Promise.withResolvers()
  const { sent, unmount } = await show({ fileName: 'a' }, () => reply.promise)
  await press()
  await settle()
  await press()
  await unmount()
  reply.resolve({ report: pdf })
  await settle()
  expect(sent).toHaveLength(1)
  expect(share).not.toHaveBeenCalled()
})

// The refusal is told by alertFailure, the other two by the catch in openDocument. Each has to
// leave exactly one message and release isBusy, or the second press would do nothing.
test.each([
  { name: 'a refusal', first: errorResponse({ error: { code: 2310 } }) },
  { name: 'a reply without a document', first: {} },
  { name: 'a share sheet that fails', first: { report: pdf }, fails: true },
])('$name is told, and the next press tries again', async ({ first, fails }) => {
  if (fails) share.mockRejectedValueOnce(new Error('No sheet'))
  const replies = [first, { report: pdf }]
  const { store } = await show({ fileName: 'a' }, () => replies.shift())
  await press()
  await settle()
  expect(store.getState().errors.global.coreMessages).toHaveLength(1)
  // In the last case the failed first press has called share too, so the count is reset to cover
  // the second press alone.
  share.mockClear()
  await press()
  await settle()
  expect(share).toHaveBeenCalledTimes(1)
})

test('Report opens a document when it changes, and dismisses it after a failure too', async () => {
  const onDismiss = jest.fn()
  const report = (text: string) => <Report fileName="a" report={text} onDismiss={onDismiss} />
  const { rerender } = await renderInApp(report(pdf))
  share.mockRejectedValueOnce(new Error('No sheet'))
  // The first render already holds the document, so it counts as seen, and so does the first step.
  // After '' the third step opens it and fails, the fourth is no change, and after another '' the
  // sixth opens it again: two shares and two dismissals.
  for (const text of [pdf, '', pdf, pdf, '', pdf]) {
    await rerender(report(text))
    await settle()
  }
  expect(share).toHaveBeenCalledTimes(2)
  expect(onDismiss).toHaveBeenCalledTimes(2)
})

// An undefined address means that nothing is opened and a problem is told instead. In the last row
// "?" becomes %3F, so the bcc stays part of the address and adds no recipient.
test.each([
  [openLink, 'https://example.com/a?b', 'https://example.com/a?b'],
  [openLink, 'javascript:alert(1)//https://a', undefined],
  [openLink, 'tel:112', undefined],
  [openLink, 'market://details?id=a', undefined],
  [callNumber, '+351 210 000 000', 'tel:+351 210 000 000'],
  [sendEmail, 'a@example.com?bcc=b@example.com', 'mailto:a@example.com%3Fbcc=b@example.com'],
])('%p of %j opens %j', (open, contact, url) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined)
  const { store } = mockStore()
  store.dispatch(open(contact))
  expect(openURL.mock.lastCall?.[0]).toBe(url)
  expect('message' in store.getState().errors.global).toBe(!url)
})
