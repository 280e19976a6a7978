/*
 * Runs the settings screens in a real navigator against canned replies, and checks what the
 * customer sees and what is sent to the bank. Nearly all the work starts in open, which renders
 * the screens for a saved profile, presses its way to the one under test and returns helpers to
 * read requests, route and store. The tests then fill, press and settle, and compare. Replies that
 * change from one request to the next are queued on a jest.fn.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native'
import * as LocalAuthentication from 'expo-local-authentication'
import { getAllScheduledNotificationsAsync } from 'expo-notifications'
import { ActionSheetIOS, Alert } from 'react-native'
import type { ProfileDetails } from '@/api/records/users'
import { askToConfirm, errorResponse, noConnection, type Replies } from '@/mocks/cannedBank'
import type { MockOptions } from '@/mocks/mockStore'
import { fill, press, renderScreens, settle } from '@/mocks/renderScreens'
import { getUsersDetails } from '@/mocks/replies/profiles'
import { biometricsSamples, loggedIn, savedProfile, withProfiles } from '@/mocks/samples'
import { goBack } from '@/navigation/actions'
import { createSwitchNavigator } from '@/navigation/createSwitchNavigator'
import { getCurrentRoute } from '@/navigation/getCurrentRoute'
import { notifications } from '@/platform/notifications'
import type { Profile } from '@/reducers/profiles/types'
import { Settings } from './Settings'

// Jest lifts this above the imports, so Settings already receives the replacement. The device
// reports strong biometrics by face, and authenticateAsync has no result until a test queues one.
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FACIAL_RECOGNITION: 2 },
  hasHardwareAsync: async () => true,
  SecurityLevel: { BIOMETRIC_STRONG: 3 },
  getEnrolledLevelAsync: async () => 3,
  supportedAuthenticationTypesAsync: async () => [2],
  authenticateAsync: jest.fn(),
}))
// With the camera refused, taking a photo yields no picture, which is the case that the photo's
// message is for.
jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: async () => ({ granted: false }) }))

/**
 * Reading and changing the details share this route, so the method is put before it where it is
 * used.
 */
const DETAILS = 'users/settings/details'
const COUNTRIES = 'GET app/configuration/country-codes'
const countries = [
  { country: 'Portugal', code: '351' },
  { country: 'Reino Unido', code: '44' },
]
/**
 * The core message is the text that the tests look for on the screen or among the store's errors.
 */
const refusal = errorResponse({ error: { code: 2306, message: 'No', coreMessages: ['Not today'] } })

const navigator = createSwitchNavigator({ Settings: { screen: Settings } })

const switchOf = (row: string) => within(screen.getByTestId(row)).getByTestId('active')
/**
 * May edit the details, unlike a plain savedProfile(), for whom the menu shows no rows that lead
 * to a change.
 */
const ana = (reply?: Parameters<typeof savedProfile>[0]) => savedProfile(reply, { permissions: ['updateUserDetails'] })

type Options = { profile?: Profile; details?: ProfileDetails; replies?: Replies; state?: MockOptions['state'] }

/**
 * The way is a list of test IDs pressed in turn from the settings' first screen. What a test
 * passes as state or replies is spread last and one level deep, so a key given there replaces the
 * default entry whole.
 */
async function open(way: string[], { profile = ana(), details = getUsersDetails, replies, state }: Options = {}) {
  const { store, sent, actions } = await renderScreens(navigator, {
    state: { ...loggedIn(profile), ...state },
    replies: { [`GET ${DETAILS}`]: details, [`PUT ${DETAILS}`]: {}, [COUNTRIES]: { countries }, ...replies },
  })
  await press(...way)
  return {
    store,
    sent,
    actions,
    // Leaves out the GET requests, so a test can assert that nothing was changed even though the
    // screens have loaded their data.
    changes: () => sent.filter(({ route }) => !route.startsWith('GET')).map(({ route, body }) => [route, body]),
    route: () => getCurrentRoute(store.getState().nav).routeName,
    // Reads one fixed profile, so it serves tests whose customer has that username.
    saved: () => store.getState().profiles.entities.ana,
    async back() {
      await act(async () => store.dispatch(goBack()))
      await settle()
    },
  }
}

describe('the profile menu', () => {
  const corporate = ana({ contract: 'corporate' })
  // Takes the end of each button's test ID, "Email" from "SettingsProfileEmail", in the order of
  // the screen. Buttons with other IDs give an empty list, which flatMap drops.
  const opening = () =>
    screen.queryAllByRole('button').flatMap(({ props }) => /^SettingsProfile(.+)/.exec(props.testID)?.[1] ?? [])

  // Three switches are the offers and the two notices. With empty details the notices hold no
  // boolean, so one is left, and both identification rows go as well. Contacts are missing for a
  // company and for whoever lacks the permission.
  test.each([
    { name: 'a person', opens: 'Email Phone Observations PersonalData ID FiscalID', switches: 3 },
    { name: 'a company', profile: corporate, opens: 'ID FiscalID OtherData', switches: 3 },
    { name: 'who may not edit', profile: savedProfile(), opens: 'PersonalData ID FiscalID', switches: 3 },
    {
      name: 'whom the bank knows nothing of',
      details: {},
      opens: 'Email Phone Observations PersonalData',
      switches: 1,
    },
  ])('offers what applies to $name', async ({ profile, details, opens, switches }) => {
    // A case that leaves out profile or details passes undefined, for which open takes its
    // defaults.
    await open(['profile'], { profile, details })
    expect(opening().join(' ')).toBe(opens)
    expect(screen.getAllByRole('switch')).toHaveLength(switches)
  })

  test('loads once for each visit, and a failure reads as one', async () => {
    // The first request fails and each later one succeeds, so the retry has something to show.
    const details = jest.fn().mockReturnValueOnce(noConnection).mockReturnValue(getUsersDetails)
    const phone = await open(['profile'], { replies: { [`GET ${DETAILS}`]: details } })
    expect(phone.sent.map(({ route }) => route)).toEqual([`GET ${DETAILS}`, COUNTRIES])
    expect(opening()).toEqual([])

    // The retry makes the second request. Opening a view and coming back makes none, hence two
    // calls in all and not three.
    await press('retryList', 'SettingsProfileID', 'back')
    expect(screen.getByTestId('SettingsProfilePhone')).toHaveTextContent(/\+351 910 000 001$/)
    expect(details).toHaveBeenCalledTimes(2)
  })

  test('shows the last name apart, and stands a reply of null', async () => {
    // A reply of null must leave the menu standing, with a dash in place of the phone.
    await open(['profile'], { profile: ana({ name: 'Ana Maria Silva' }), replies: { [`GET ${DETAILS}`]: () => null } })
    expect(screen.getByText('Ana Maria')).toBeVisible()
    expect(screen.getByText('Silva')).toBeVisible()
    expect(screen.getByTestId('SettingsProfilePhone')).toHaveTextContent(/-$/)
  })

  test('keeps the photo that the bank did not delete, and says when a picture cannot be had', async () => {
    const phone = await open(['profile'], {
      profile: ana({ photo: 'data:portrait' }),
      replies: { 'DELETE users/settings/photo': refusal },
    })
    // The order counts: deleting clears the photo's message, so the picture that cannot be had
    // must come second for the message to be there at the end.
    for (const choice of ['Delete', 'Take a photo']) {
      // Answers the action sheet at once by the label's position among its options, for one
      // opening only.
      jest
        .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
        .mockImplementationOnce(({ options }, choose) => choose(options.indexOf(choice)))
      await press('openPicker')
    }
    expect(phone.saved()?.image).toBe('data:portrait')
    expect(phone.store.getState().errors.global.coreMessages).toContain('Not today')
    expect(within(screen.getByTestId('profilePhoto')).getByText(/could not/)).toBeVisible()
    // The refused deletion is the one request; the photo that was not taken sends nothing.
    expect(phone.changes()).toHaveLength(1)
  })

  test("shows a company's amounts in thousands, and says so", async () => {
    // In thousands 5 reads as 0.005, with a point or a comma by locale. A volume of 0 reads as a
    // dash, and so does the postal code when only zipCodeCity is given.
    const details = { shareCapitalValue: 5, shareCapitalCurrency: 'EUR', billingVolumeValue: 0, zipCodeCity: 'Porto' }
    await open(['profile', 'SettingsProfileOtherData'], { profile: corporate, details })
    const page = screen.getByTestId('profileData')
    expect(page).toHaveTextContent(/CAPITAL \(IN THOUSANDS\)0[.,]005 EURTURNOVER \(IN THOUSANDS\)-/)
    expect(page).toHaveTextContent(/POSTAL CODE-INCORPORATION/)
  })
})

describe('a change of details', () => {
  // Both an empty text and one of blanks count as missing, while "91a" is refused for its letter.
  // The fault is read from the field's accessibility hint.
  test.each([
    { form: 'Email', field: 'email', text: 'ana@', fault: /e-?mail address|valid/i },
    { form: 'Email', field: 'email', text: '', fault: /required/ },
    { form: 'Phone', field: 'phone', text: '', fault: /required/ },
    { form: 'Phone', field: 'phone', text: '91a', fault: /number|numeric/ },
    { form: 'Observations', field: 'observations', text: ' ', fault: /required/ },
  ])('"$text" is not sent as $field', async ({ form, field, text, fault }) => {
    const phone = await open(['profile', `SettingsProfile${form}`])
    await fill({ [field]: text })
    await press('submit')
    expect(screen.getByTestId(field).props.accessibilityHint).toMatch(fault)
    expect(phone.changes()).toEqual([])
  })

  // Code "44" is in the list and is kept, padded to " 44". Code "999" is not, and a missing phone
  // has none, so both fall to the first country, "351", which needs no padding.
  test.each([
    { current: ' 44 700000000', sent: ' 44 123456789' },
    { current: '999 700000000', sent: '351 123456789' },
    { current: undefined, sent: '351 123456789' },
  ])('a new number after "$current" goes out as "$sent"', async ({ current, sent }) => {
    const phone = await open(['profile', 'SettingsProfilePhone'], { details: { phone: current } })
    await fill({ phone: '123456789' })
    await press('submit')
    expect(phone.changes()).toEqual([[`PUT ${DETAILS}`, { phone: sent }]])
  })

  test('a country without a code is not offered, and one without a name reads as its code', async () => {
    // Only the last of the three has a code, so it is the one selected, and without a name it
    // reads as "+44".
    const countries = [null, { country: 'Portugal', code: null }, { country: null, code: '44' }]
    const phone = await open(['profile', 'SettingsProfilePhone'], { replies: { [COUNTRIES]: { countries } } })
    expect(screen.getByTestId('country')).toHaveAccessibleName('Country: +44')
    await fill({ phone: '123456789' })
    await press('submit')
    expect(phone.changes()).toEqual([[`PUT ${DETAILS}`, { phone: ' 44 123456789' }]])
  })

  test('countries that failed are asked for again, and without any no number is sent', async () => {
    // The menu's request fails and the one made by the phone's row gets a reply without a list, so
    // the form opens with no country.
    const reply = jest.fn().mockReturnValueOnce(noConnection).mockReturnValue({})
    const phone = await open(['profile', 'SettingsProfilePhone'], { replies: { [COUNTRIES]: reply } })
    await fill({ phone: '123456789' })
    // The return key is tried as well, since it can submit without the button: neither may send a
    // number that has no calling code.
    await fireEvent(screen.getByTestId('phone'), 'submitEditing')
    await settle()
    expect(reply).toHaveBeenCalledTimes(2)
    expect(screen.getByTestId('submit')).toBeDisabled()
    expect(phone.changes()).toEqual([])
  })

  test("a refusal shows the bank's reason, and leaves the switch", async () => {
    // Pressing the switch sends the change straight away, and the refusal leads to the status
    // screen, where both the outcome and the bank's reason are read.
    await open(['profile', 'receivesSMS'], { replies: { [`PUT ${DETAILS}`]: refusal } })
    expect(screen.getByText('Your SMS notification configuration was not altered successfully')).toBeVisible()
    expect(screen.getByText('Not today')).toBeVisible()

    await press('transactionLeft')
    // The refused value never became the stored one, so the switch is still off on return.
    expect(switchOf('receivesSMS')).not.toBeChecked()
  })

  test('a new number is shown as it is held, and then as it is sent', async () => {
    await open(['profile', 'SettingsProfilePhone'], {
      details: { phone: ' 44 700000000' },
      replies: { [`PUT ${DETAILS}`]: askToConfirm() },
    })
    expect(screen.getByTestId('currentPhone')).toHaveTextContent(/ 44 700000000$/)
    await fill({ phone: '123456789' })
    await press('submit')
    // By default the query trims and collapses blanks; String as normalizer keeps the leading one,
    // which is part of what is sent.
    expect(screen.getByText(' 44 123456789', { normalizer: String })).toBeVisible()
  })
})

describe('the password and the confirmation key', () => {
  // Sets the least length at six, which makes "short", with its five letters, too short.
  const state = { bank: { inputInfo: { password: { length: { min: 6 } } } } }
  const fields = ['oldPassword', 'password', 'newPassword']
  // A field without a hint counts as an empty string, so the lists below compare all three fields
  // at once.
  const faults = () => fields.map(field => screen.getByTestId(field).props.accessibilityHint ?? '')
  const [required, short, match] = ['required', '6 characters', 'do not match'].map(expect.stringContaining)

  // The cases fail on one rule each: missing values, length, two new values that differ, and a new
  // password equal to the old one. In the middle two the fault stands on both new fields.
  test.each([
    { typed: ['', '', ''], shown: [required, required, required] },
    { typed: ['a', 'short', 'short'], shown: ['', short, short] },
    { typed: ['a', 'renewed1', 'renewed2'], shown: ['', match, match] },
    { typed: ['renewed1', 'renewed1', 'renewed1'], shown: ['', '', expect.stringContaining('must be different')] },
  ])('$typed is not sent', async ({ typed, shown }) => {
    const phone = await open(['auth', 'SettingsAuthenticationPassword'], { state })
    await fill(Object.fromEntries(fields.map((field, index) => [field, typed[index] ?? ''])))
    await press('confirm')
    expect(faults()).toEqual(shown)
    expect(phone.changes()).toEqual([])
  })

  test('mending one new value clears the fault of the other', async () => {
    await open(['auth', 'SettingsAuthenticationPassword'])
    await fill({ oldPassword: 'a', password: 'renewed1', newPassword: 'renewed2' })
    await press('confirm')
    // Only the first of the two new fields is typed again, yet the hints of both must go, as the
    // fault lay in the pair.
    await fill({ password: 'renewed2' })
    expect(faults()).toEqual(['', '', ''])
  })

  test('only who confirms by key is offered its change', async () => {
    await open(['auth'], { profile: ana({ confirmationType: 'coordinatesCard' }) })
    expect(screen.getByTestId('SettingsAuthenticationPassword')).toBeVisible()
    expect(screen.queryByTestId('SettingsAuthenticationConfirmation')).toBeNull()
  })
})

describe('the PIN', () => {
  // Each digit has its own field, inputPin0 onwards, and is awaited before the next, because a
  // completed PIN can move the form on to another step.
  async function typePins(...pins: string[]) {
    for (const pin of pins) for (const [index, digit] of [...pin].entries()) await fill({ [`inputPin${index}`]: digit })
  }

  test('its change sends the last PINs typed once they agree, and none of them reaches the store', async () => {
    const phone = await open(['auth', 'SettingsAuthenticationPin', 'SettingsAuthenticationPinChange'], {
      profile: ana({ hasPin: true }),
      replies: { 'PUT users/settings/pin': {} },
    })
    // The old PIN is 7391. The first new one, 1111, is dropped by going back and replaced with
    // 8462, and the repeated 1111 then no longer agrees, so the form stays at its third step with
    // nothing sent.
    await typePins('7391', '1111')
    await press('back')
    await typePins('8462', '1111')
    expect(screen.getByText('These fields do not match')).toBeVisible()
    expect(screen.getByText('3/3')).toBeVisible()
    expect(phone.changes()).toEqual([])

    await typePins('8462')
    expect(phone.changes()).toEqual([['PUT users/settings/pin', { oldPin: '7391', newPin: '8462' }]])
    // Looks through the whole state and every recorded action as text, so a PIN kept under any key
    // would be found.
    expect(JSON.stringify([phone.store.getState(), phone.actions])).not.toMatch(/7391|8462/)
    await phone.back()
    expect(phone.route()).toBe('SettingsAuthenticationMenu')
  })

  test('a first one that is refused stays on its form, and an accepted one cannot be walked back into', async () => {
    const phone = await open(['auth', 'SettingsAuthenticationPin', 'pinLogin'], {
      replies: { 'POST users/settings/pin': jest.fn().mockReturnValueOnce(refusal).mockReturnValue({}) },
    })
    await typePins('2580', '2580')
    expect(screen.getByText('Not today')).toBeVisible()

    // One entry is enough after the refusal: the form stayed at the repetition and still holds the
    // first PIN.
    await typePins('2580')
    expect(screen.getByTestId('statusResult')).toHaveTextContent(/PIN setup/)
    // Going back from the result must lead to the menu and not to the form that has just been
    // completed.
    await phone.back()
    expect(phone.route()).toBe('SettingsAuthenticationMenu')
  })
})

test('the fingerprint is switched on by a recognised finger only, and off at once', async () => {
  const read = jest.mocked(LocalAuthentication.authenticateAsync)
  // Queued for two readings: the first is cancelled and the second succeeds.
  read.mockResolvedValueOnce({ success: false, error: 'user_cancel' }).mockResolvedValueOnce({ success: true })
  const phone = await open(['auth'], { state: { system: { biometrics: biometricsSamples.available } } })

  // The first press leaves it off after the cancelled reading, the second switches it on, and the
  // third switches it off without a reading. That makes two calls for three presses, and no
  // request to the bank.
  for (const isOn of [false, true, false]) {
    await press('biometrics')
    expect(phone.saved()?.settings.auth.setup.fingerprint).toBe(isOn)
    expect(screen.getByRole('switch', { checked: isOn })).toBeVisible()
  }
  expect(read).toHaveBeenCalledTimes(2)
  expect(phone.sent).toEqual([])
})

test('the quick balance moves at once, asks once, and returns when the bank refuses', async () => {
  // Holds the resolver of the pending reply, so the test decides when the bank answers and can
  // look at the switch before that.
  let answer = (_: unknown) => {}
  const phone = await open(['accounts', 'quickBalance', 'quickBalance'], {
    replies: { 'PUT users/settings/balance': () => new Promise(resolve => (answer = resolve)) },
  })
  // The switch already reads on while the reply is still held back. It returns to off only once
  // the refusal has arrived, and the two presses above have led to a single request.
  expect(switchOf('quickBalance')).toBeChecked()
  answer(refusal)
  await settle()
  expect(switchOf('quickBalance')).not.toBeChecked()
  expect(phone.changes()).toEqual([['PUT users/settings/balance', { showPreLoginBalance: true }]])
})

test('removing another user ends their notifications, and leaves the customer selected', async () => {
  const alert = jest.spyOn(Alert, 'alert')
  // One notification for each of the two users, so that the end shows both that the right one went
  // and that the other stayed.
  for (const owner of ['ana', 'rui']) {
    await notifications.schedule({ id: `for ${owner}`, owner, kind: '', title: '', message: '', date: new Date() })
  }
  const phone = await open(['users', 'deleteProfile'], {
    state: withProfiles(ana(), savedProfile({ username: 'rui' })),
  })
  // Presses the button labelled Confirm from the arguments of the last alert. If no alert had
  // opened, nothing would be pressed and the expectations below would fail.
  await act(async () => alert.mock.lastCall?.[2]?.find(button => button.text === 'Confirm')?.onPress?.())
  expect(phone.store.getState().profiles).toMatchObject({ items: ['ana'], selected: 'ana' })
  expect(screen.getByText('No more users to show')).toBeVisible()
  // toMatchObject also compares the length of a list, so this holds only if the other user's
  // notification is gone.
  expect(await getAllScheduledNotificationsAsync()).toMatchObject([{ identifier: 'for ana' }])
})
