/*
 * Runs the account opening against canned replies, from the conditions through both codes to the
 * attachments and the logs. Most tests render the real navigator and check what was sent or which
 * route is current; those on the conditions and the logs need just a store. The helper enter
 * brings a test to the point where the personal data have been submitted, and attach and
 * pickSlowly do the same for a picked file. Timers and the system clock are moved by hand, as the
 * codes have waiting times.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { getDocumentAsync } from 'expo-document-picker'
import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import { become } from '@/mocks/become'
import { errorResponse, type Replies } from '@/mocks/cannedBank'
import { openAccountFixtures as fixtures } from '@/mocks/features/openAccountFixtures'
import { mockStore } from '@/mocks/mockStore'
import { press, renderScreens, settle } from '@/mocks/renderScreens'
import { loggedIn } from '@/mocks/samples'
import { navigate } from '@/navigation/actions'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { getOpenAccountConditions, submitConfirmationCode, submitOpenAccount } from './actions'
import { filesToSend, pickFile, toAttachment } from './documents/attachments'
import { OpenAccount } from './OpenAccount'

// No real picker can open in a test, so each test that picks a file sets the answer of this mock
// first.
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }))

afterEach(() => jest.restoreAllMocks())

const applicant = {
  name: 'Joana Pires',
  fiscalIdentification: '123456789',
  identificationNumber: 'AB1234',
  phoneCountryCode: '351',
  phone: '910000021',
  email: 'joana@example.com',
}
/**
 * Used as a reply wherever the bank is to refuse a request.
 */
const refusal = errorResponse({ error: { code: 2346, message: 'Wrong' } })

/**
 * Opens the step with the personal data, fills it in and presses "Continue". The given replies are
 * spread last and so replace the standard ones for the same route.
 */
async function enter(entries: Partial<typeof applicant>, replies?: Replies) {
  const flow = await renderScreens(OpenAccount, {
    replies: {
      'GET open-account/code': { ...fixtures.requestOpenAccountConfirmation.raw, recoverLimit: '2' },
      'GET open-account/code/recover': fixtures.recoverOpenAccountConfirmation.raw,
      'POST open-account/code/confirm': { submissionId: 'proof' },
      ...replies,
    },
  })
  await act(() => flow.store.dispatch(navigate('OpenAccountStepOne')))
  // The keys of applicant are the testIDs of the fields as well. A test passes just the field it
  // wants to spoil, and the others keep their valid values.
  for (const [field, text] of Object.entries({ ...applicant, ...entries })) {
    await fireEvent.changeText(await screen.findByTestId(field), text)
  }
  await press('continue')
  return flow
}

test('what is null in the conditions leaves no tick or document without a name', async () => {
  // Covers a null inside a list, a null in place of a list and a null description, for which the
  // document's id stands in.
  const reply = {
    conditions: [null, 'Adult'],
    requiredFiles: [null, { id: '2', description: null }],
    optionalFiles: null,
  }
  const replies = [reply, refusal]
  // Each request takes the next reply from the list: the first gets the conditions, the second the
  // refusal.
  const { store } = mockStore({ replies: { 'GET open-account': () => replies.shift() } })
  await store.dispatch(getOpenAccountConditions())
  expect(store.getState().openAccount).toMatchObject({
    conditions: ['Adult'],
    requiredFiles: [{ id: '2', description: '2' }],
    optionalFiles: [],
  })
  // The refused request rejects, which is caught here as the state is what counts: the lists of
  // the first reply must not survive a failed load.
  await store.dispatch(getOpenAccountConditions()).catch(() => {})
  expect(store.getState().openAccount).toMatchObject({ conditions: [], requiredFiles: [], optionalFiles: [] })
})

describe('the personal data', () => {
  // All six digits go into the first box at once.
  const typeCode = async () => fireEvent.changeText(await screen.findByTestId('inputPin0'), '123456')
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000))
  // Moves the clock while the app is in the background, without running the timers in between. The
  // wait can then be over on return just if it is reckoned from the time and not from counted
  // ticks.
  const sleep = (seconds: number) =>
    act(() => {
      become('background')
      jest.setSystemTime(Date.now() + seconds * 1000)
      become('active')
    })
  const recover = () => screen.getByTestId('recover')

  // The first value has 15 digits and an x, 16 characters in all, and so fails for its length; the
  // shorter '12x' fails for not being a number. A name of blanks counts as empty.
  test.each([
    [{ fiscalIdentification: '123456789012345x' }, /15 characters/],
    [{ fiscalIdentification: '12x' }, /not a number/],
    [{ name: '  ' }, /is required/],
    [{ email: '' }, /is required/],
    [{ email: 'joana' }, /not a valid email/],
  ])('%j asks for no code: %s', async (entries, message) => {
    const { sent } = await enter(entries)
    expect(await screen.findByText(message)).toBeVisible()
    // An invalid form must not cost a code, so no request at all may have gone out.
    expect(sent).toEqual([])
  })

  test('each code has its own wait and count of resends, and is confirmed under its latest operation', async () => {
    const { sent, store } = await enter({})
    await screen.findByText('SMS CODE')
    // The limit of two resends is used up, the first after a wait in the foreground and the second
    // after one in the background. The count on the button is what is left before the press.
    for (const [left, wait] of [
      [2, pass],
      [1, sleep],
    ] as const) {
      expect(recover()).toBeDisabled()
      await wait(120)
      expect(recover()).toHaveTextContent(`Request new code (${left})`)
      await press('recover')
    }
    // A third wait changes nothing, as no resend is left: the button stays disabled and shows no
    // count.
    await pass(120)
    expect(recover()).toBeDisabled()
    expect(recover()).toHaveTextContent('Request new code')

    await typeCode()
    await screen.findByText('EMAIL CODE')
    // The email code starts with its own wait and its own two resends, though those of the SMS are
    // used up.
    expect(recover()).toBeDisabled()
    expect(recover()).toHaveTextContent('Request new code (2)')
    await typeCode()
    await waitFor(() => expect(getCurrentRoute(store.getState().nav).routeName).toBe('OpenAccountStepTwo'))

    // The first request opens operation 017649630 and a resend answers with 017649631. So the
    // first resend names 630, the second 631, and the SMS code is confirmed under 631. The email
    // code was not sent again and is confirmed under 630.
    expect(sent.map(({ query, body }) => body ?? query)).toMatchObject([
      { type: 'SMS', destination: '910000021' },
      { type: 'SMS', destination: '910000021', operationId: '017649630' },
      { type: 'SMS', destination: '910000021', operationId: '017649631' },
      { operationId: '017649631', code: '123456' },
      { type: 'EMAIL', destination: 'joana@example.com' },
      { operationId: '017649630', code: '123456' },
    ])
  })

  test('a refused code is told and typed again; after closing, "Continue" starts at the SMS', async () => {
    // The first confirmation is refused and the later ones pass, so the same code can be typed
    // twice with different results.
    const confirm = jest.fn().mockImplementationOnce(refusal).mockReturnValue({ submissionId: 'proof' })
    const { sent, store } = await enter({}, { 'POST open-account/code/confirm': confirm })
    await typeCode()
    expect(await screen.findByText(/Invalid/)).toBeVisible()
    await typeCode()
    await screen.findByText('EMAIL CODE')
    await press('modalClose')
    // Lets a second of timers run after the code's window is closed, before the route is read.
    await pass(1)
    expect(getCurrentRoute(store.getState().nav).routeName).toBe('OpenAccountStepOne')

    await press('continue')
    await screen.findByText('SMS CODE')
    // The SMS code had been confirmed before the window was closed, yet the new round asks for one
    // again instead of going on with the email.
    expect(sent.at(-1)?.query.type).toBe('SMS')
  })
})

describe('attachments', () => {
  // Writes a real file, has the mocked picker return it, and takes it through the same two steps
  // as DocumentItem: pickFile, then toAttachment.
  async function attach(name: string, mimeType: string, text: string) {
    const original = new File(Paths.document, 'picked')
    await original.write(text)
    const assets = [{ name, mimeType, uri: original.uri, lastModified: 0 }]
    jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets })
    const picked = await pickFile()
    if (!picked) throw new Error('Nothing was picked')
    return toAttachment(picked)
  }

  // On iOS the picked file is gone once it has been attached; on Android it has to stay, so the
  // two expectations are opposite.
  test.each([
    { os: 'ios', isLeft: false },
    { os: 'android', isLeft: true },
  ] as const)('on $os the picked file is left where it lies: $isLeft', async ({ os, isLeft }) => {
    jest.replaceProperty(Platform, 'OS', os)
    await attach('id.pdf', 'application/pdf', '%PDF')
    expect(new File(Paths.document, 'picked').exists).toBe(isLeft)
  })

  test('two of one name have a copy each in the cache, until the flow ends', async () => {
    await renderScreens(OpenAccount)
    await screen.findByTestId('agencies')
    // The shared name shows that the second copy does not overwrite the first, and its '../' that
    // a name cannot lead the copy out of the cache. The attachment itself keeps the name as it was
    // picked.
    const both = [await attach('../id.pdf', 'application/pdf', 'a'), await attach('../id.pdf', 'application/pdf', 'b')]
    const copies = both.map(({ uri }) => new File(uri))

    expect(both.map(({ fileName }) => fileName)).toEqual(['../id.pdf', '../id.pdf'])
    expect(await Promise.all(copies.map(copy => copy.text()))).toEqual(['a', 'b'])
    expect(copies.every(({ uri }) => uri.startsWith(Paths.cache.uri) && !uri.includes('../'))).toBe(true)
    // Unmounting ends the flow, and the copies have to go with it.
    await screen.unmount()
    expect(copies.map(copy => copy.exists)).toEqual([false, false])
  })

  /** Opens the documents' step, and asks for a file that takes its time. */
  async function pickSlowly() {
    // The promise is handed to the test, which decides when the picker answers and with what.
    const picking = Promise.withResolvers<Awaited<ReturnType<typeof getDocumentAsync>>>()
    jest.mocked(getDocumentAsync).mockReturnValue(picking.promise)
    // The document is in the state and in the reply alike, so loading the conditions would not
    // take it away.
    const { store } = await renderScreens(OpenAccount, {
      state: { openAccount: { optionalFiles: [{ id: '4', description: 'Proof' }] } },
      replies: { 'GET open-account': { optionalFiles: [{ id: '4', description: 'Proof' }] } },
    })
    await act(() => store.dispatch(navigate('OpenAccountStepTwo', { ...applicant, identificationType: '001' })))
    await press('document-4', 'arrow-to-top')
    return picking
  }

  test('hold the step back while one is being made ready, as it may replace another', async () => {
    const picking = await pickSlowly()
    expect(screen.getByTestId('submit')).toBeDisabled()
    // Nothing is required here, so it was the pending pick alone that held the button back.
    // Cancelling has to release it just as a file would.
    await act(async () => picking.resolve({ canceled: true, assets: null }))
    expect(screen.getByTestId('submit')).toBeEnabled()
  })

  test('that arrive after the flow has ended leave no copy behind', async () => {
    const original = new File(Paths.document, 'late')
    await original.write('a')
    const picking = await pickSlowly()
    // The order matters: the flow ends first and the file arrives afterwards, which is the case
    // that the check for gone in attach is there for.
    await screen.unmount()
    picking.resolve({ canceled: false, assets: [{ name: 'late.pdf', uri: original.uri, lastModified: 0 }] })
    // Gives the late answer time to be handled; without it the check could pass before a copy had
    // been made.
    await settle()
    expect(new Directory(Paths.cache, 'copies').exists).toBe(false)
  })

  test('are sent as bare base64 whatever type the picker reports, and a type without one is left out', async () => {
    // The type holds a parameter of its own, so the data URL has another semicolon before
    // ';base64,', and the whole prefix still has to go.
    const files = [await attach('id', 'application/x-pdf; charset=binary', '%PDF')]
    const entry = { id: '1', description: '', files }
    expect(filesToSend({ requiredFiles: [entry], optionalFiles: [{ ...entry, id: '2', files: [] }] })).toEqual([
      { id: '1', content: [btoa('%PDF')] },
    ])
  })
})

// The log level is set to trace, so that whatever could be logged is.
test('codes and documents are in no log, even where everything is logged', async () => {
  const debug = jest.spyOn(console, 'debug')
  const { store, sent } = mockStore({
    state: { ...loggedIn(), system: { config: { logLevel: 'trace' } } },
    replies: { 'POST open-account/code/confirm': refusal, 'POST open-account': refusal, 'POST system/logs': {} },
  })
  // The scan and the code both begin with SECRET, so a single search finds either.
  const files = [{ id: '1', content: ['SECRETSCAN'] }]
  // Both requests are refused and reject. allSettled waits for the two without failing the test.
  await Promise.allSettled([
    store.dispatch(submitConfirmationCode('1', 'SECRETCODE')),
    store.dispatch(submitOpenAccount({ ...fixtures.submitOpenAccount.raw, files })),
  ])
  // Looks in both places a log can end up: the console and the requests to the logs route.
  const logged = () => JSON.stringify([debug.mock.calls, sent.filter(({ route }) => route.includes('logs'))])
  // First waits until the refusal shows up in the log. Without this, the next line would also hold
  // for a log that is still empty.
  await waitFor(() => expect(logged()).toContain('SUBMIT_OPEN_ACCOUNT_REJECTED'))
  expect(logged()).not.toContain('SECRET')
})
