import { fireEvent, screen, within } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { askToConfirm, errorResponse, type SentRequest } from '@/mocks/cannedBank'
import { openCardOperation } from '@/mocks/openCardOperation'
import { fill, press, settle } from '@/mocks/renderScreens'
import { accountsSample } from '@/mocks/replies/accountsSample'
import { getCardDetails, getCardPeriods, getCards, getRecharges, getScheduledRecharges } from '@/mocks/replies/cards'
import { today } from '@/ui/dates/days'
import { dayText } from '@/utils/dateUtils'

const path = `cards/pre-paid/${getCards.prePaid[0].number}`
const accountNumber = accountsSample.current[0].number
const refusal = errorResponse({ error: { code: 2310, message: 'No', coreMessages: [] } })
const inAMonth = () => dayText(dayjs().add(1, 'month'))
const expectSummary = (rows: RegExp) => expect(screen.getByTestId('summary')).toHaveTextContent(rows)

describe('a recharge', () => {
  const periods = 'GET cards/pre-paid/recurring/new'
  const replies = { [periods]: { recurringTypes: getCardPeriods }, [`POST ${path}/charge`]: askToConfirm() }
  const single = { accountNumber, amount: 12.5, description: '', observations: '' }

  async function toStepTwo() {
    await fill({ amount: '12.50' })
    await press('submit')
  }

  test('is single where the card has no schedules, and needs no periods', async () => {
    const { orders } = await openCardOperation('prePaid', 'recharge', {
      details: { availableOperations: ['recharge'] },
      replies: { [periods]: refusal, [`POST ${path}/charge`]: refusal },
    })
    expect(screen.queryByTestId('openModal')).toBeNull()
    await toStepTwo()
    await press('submit')
    expect(orders()).toEqual([single])
    expect(screen.getByTestId('statusResult')).toHaveTextContent(/Card Recharge/)
  })

  test('that recurs carries its period and its dates', async () => {
    const { orders } = await openCardOperation('prePaid', 'recharge', { replies })
    for (const testID of ['openModal', 'Mensal', 'scheduleTransfer']) await press(testID)
    await toStepTwo()
    await press('submit')
    const recurrence = { recurringFrequency: 'monthly', initialDate: today(), finalDate: inAMonth() }
    expect(JSON.stringify(orders())).toBe(
      JSON.stringify([{ accountNumber, amount: 12.5, ...recurrence, description: '', observations: '' }]),
    )
    expectSummary(new RegExp(`12.50FREQUENCYMensalSTART DATE${today()}END DATE${inAMonth()}DESCRIPTION-OBSERVATIONS-`))
  })

  test('that is single has no calendar and means today, also after another start was picked', async () => {
    const days = () => screen.queryAllByTestId(/\d{4}-\d\d-\d\d$/)
    const { orders } = await openCardOperation('prePaid', 'recharge', { replies })
    await press('openModal')
    expect(days()).toEqual([])
    await press('Semanal')
    await press('startDate')
    const other = days().findLast(day => !day.props.testID.endsWith(today()) && !day.props.accessibilityState?.disabled)
    await press(other?.props.testID)
    await press('Once')
    await press('scheduleTransfer')
    await toStepTwo()
    expect(screen.getByText(today())).toBeOnTheScreen()
    await press('submit')
    expect(orders()).toEqual([single])
    expectSummary(new RegExp(`RECHARGE12.50DATE${today()}DESCRIPTION`))
  })

  test('keeps its texts over a step back, and sends none once their section is closed', async () => {
    const { orders } = await openCardOperation('prePaid', 'recharge', { replies })
    await toStepTwo()
    await press('optional')
    await fill({ description: 'Trip', observations: 'To Faro' })
    for (const testID of ['back', 'submit', 'submit']) await press(testID)
    expectSummary(/DESCRIPTIONTripOBSERVATIONSTo Faro/)
    for (const testID of ['back', 'optional', 'submit']) await press(testID)
    expect(orders()).toEqual([{ ...single, description: 'Trip', observations: 'To Faro' }, single])
  })
})

test('the history comes page by page, and its rows offer nothing', async () => {
  const [first, ...others] = getRecharges.charges
  const pages = ({ query }: SentRequest) => (query.offset ? { charges: others } : { charges: [first], offset: 'next' })
  const { sent } = await openCardOperation('prePaid', 'previous-recharges', { replies: { [`GET ${path}`]: pages } })
  for (const _ of [1, 2]) {
    await fireEvent(screen.getByTestId('recharges'), 'endReached')
    await settle()
  }
  expect(sent.filter(({ route }) => route === `GET ${path}`).map(({ query }) => query.offset)).toEqual([
    undefined,
    'next',
  ])
  expect(screen.getAllByTestId(/^recharge-/)).toHaveLength(4)
  expect(screen.getByTestId(`recharge-${first.documentNumber}`)).toHaveTextContent(/2020014670001Mesada50.00EUR$/)
  expect(screen.queryByTestId('deleteRecharge')).toBeNull()
})

describe('a schedule', () => {
  const plan = getScheduledRecharges.schedules[1]
  const { documentNumber, operationNumber, sequenceNumber, amount, description } = plan

  async function pressOnItsRow(testID: string, schedules: object[] = [plan], details = {}) {
    const app = await openCardOperation('prePaid', 'scheduled-recharges', {
      details: { situation: 'Suspenso', ...details },
      replies: {
        [`GET ${path}/schedule`]: { schedules },
        'GET cards/pre-paid/recurring/update': { recurringTypes: getCardPeriods },
        [`PUT ${path}/charge`]: askToConfirm(),
        [`DELETE ${path}/charge`]: askToConfirm(),
      },
    })
    expect(app.sent.at(-1)?.query).toMatchObject({ limit: '20', type: 'all' })
    await fireEvent.press(within(screen.getByTestId(`recharge-${documentNumber}`)).getByTestId(testID))
    await settle()
    return app
  }

  test("is cancelled by its numbers, and the summary tells which it is and the card's latest state", async () => {
    const { orders } = await pressOnItsRow('deleteRecharge')
    expect(orders()).toEqual([{ operationNumber, scheduleSequence: sequenceNumber }])
    expectSummary(new RegExp(`RECHARGE123.00DESCRIPTION${description}.*SCHEDULE STATUSTesteCARD STATUSSuspenso`))
  })

  test.each([
    ["the card's own account, whoever pays for the plan,", getCardDetails.prePaid.accountNumber, undefined],
    ['the account that pays, where the card names none,', '1001', { accountNumber: undefined }],
  ])('starts from its plan, and goes out with %s and all that is not changed', async (_, accountNumber, details) => {
    const own = {
      ...plan,
      originAccount: '1001',
      recurringFrequency: 'monthly',
      startDate: today(),
      endDate: '2027-01-15',
    }
    const { orders } = await pressOnItsRow('editRecharge', [own], details)
    expect(screen.queryByTestId('Once')).toBeNull()
    expect(screen.getByTestId(`recharge-${documentNumber}`)).toHaveTextContent(/123.00/)
    expect(screen.getByText(accountNumber)).toBeOnTheScreen()
    await press('submit')
    const body = {
      ...{ operationNumber, sequenceNumber, accountNumber, amount },
      ...{ periodicity: 'Mensal', initialDate: today(), finalDate: own.endDate },
      ...{ description, observations: null, recurringFrequency: 'monthly' },
    }
    expect(JSON.stringify(orders())).toBe(JSON.stringify([body]))
    expectSummary(
      new RegExp(
        `ACCOUNT${accountNumber}RECHARGE123.00DESCRIPTION${description}FREQUENCYMensalSTART DATE17/06/2026END DATE15/01/2027`,
      ),
    )

    await press('back')
    await press('Semanal')
    await press('submit')
    expect(orders()[1]).toEqual({ ...body, periodicity: 'Semanal', recurringFrequency: 'weekly' })
  })

  test.each([
    ['come with a time', '2026-07-15T00:00:00', '2026-08-17T00:00:00', '2026-07-15', '2026-08-17'],
    ['come as timestamps', dayjs('2026-07-15').valueOf(), dayjs('2026-08-17').valueOf(), '2026-07-15', '2026-08-17'],
    ['have begun', '2026-05-15', '2026-08-17', '2026-06-17', '2026-08-17'],
    ['have passed', '2025-05-15', '2026-06-16', '2026-06-17', '2026-07-17'],
  ])(
    'whose days %s is changed to days that the bank can keep',
    async (_, startDate, endDate, initialDate, finalDate) => {
      const { orders } = await pressOnItsRow('editRecharge', [{ ...plan, startDate, endDate }])
      await press('submit')
      expect(orders()).toMatchObject([{ initialDate, finalDate }])
    },
  )
})
