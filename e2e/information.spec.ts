/*
 * Reads the public pages and the exchange rates, mostly as a visitor who has not logged in, and
 * checks the requests behind them. `queriesOf` starts to record before the screens are opened, and
 * at the end of a test its lists are compared with the exact queries expected. This shows both how
 * often something was fetched and with which parameters. The visitor's tests also require that no
 * request carried an authorization.
 */
import type { Page } from '@playwright/test'
import { dayOf } from '../sandbox/calendar.ts'
import { expectDashboard, logIn, openLogin, settled, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

/** The queries, as they were written, of the requests to a path from now on. */
function queriesOf(page: Page, path: string) {
  // The caller gets this very array and the listener goes on filling it, so it is read at the end
  // of a test, not right after the call.
  const queries: string[] = []
  page.on('request', request => {
    const { pathname, search } = new URL(request.url())
    // The path must match in full, so requests to longer paths are left out. `slice(1)` drops the
    // question mark, and a request without a query is recorded as an empty string.
    if (pathname === `/v1/${path}`) queries.push(search.slice(1))
  })
  return queries
}

const rates = (page: Page) => page.getByTestId(/^rate-/).filter({ visible: true })
/**
 * The order of the parameters and the repeated `types` matter, since the queries are compared as
 * text. The day is worked out when this is called.
 */
const ratesQuery = (base: string) =>
  `baseCurrency=${base}&date=${dayOf(Date.now())}&types=C&types=N&channel=INT&coreVersion=1102`

test('a visitor reads about the bank, its news and its contacts', async ({ page, bank }) => {
  const pages = queriesOf(page, 'app/configuration/institutional')
  const news = queriesOf(page, 'app/configuration/news')
  const contacts = queriesOf(page, 'app/configuration/contacts')
  // Fails the first request for the news, so the button to try again has to send a second one.
  bank.disturb('app/configuration/news', { refuse: { code: 2350 }, times: 1 })
  await openLogin(page)

  await shown(page, 'informations').click()
  await shown(page, 'institutional-2').click()
  await expect(shown(page, 'institutional-2')).toBeHidden()
  await expect(shown(page, 'openInstitutionalLink')).toBeVisible()
  await shown(page, 'back').click()

  await shown(page, 'tab-News').click()
  await page.getByRole('button', { name: 'Tentar novamente' }).click()
  await shown(page, 'news-1').click()
  await expect(page.getByText('Dê um nome ao seu próximo plano')).toBeVisible()
  await expect(shown(page, 'share')).toBeHidden()
  await page.goBack()
  await expect(shown(page, 'news-1')).toBeVisible()
  await shown(page, 'back').click()

  await shown(page, 'contacts').click()
  await expect(page.getByRole('link', { name: 'apoio@morv.example' })).toBeVisible()

  const query = 'channel=INT&coreVersion=1102&language=PT'
  // The news appears twice, for the refusal and the retry, and the other two once. The contacts
  // are asked for with fewer parameters and in another order.
  expect({ pages, news, contacts }).toEqual({
    pages: [query],
    news: [query, query],
    contacts: ['language=PT&channel=INT'],
  })
  expect(bank.requests().filter(request => request.authorization)).toEqual([])
})

test('a visitor searches the exchange rates and changes their base currency', async ({ page, bank }) => {
  const queries = queriesOf(page, 'exchange-rates')
  await openLogin(page)
  await shown(page, 'exchangeRates').click()
  await expect(rates(page)).toHaveCount(8)
  await expect(shown(page, 'rate-USD')).toHaveText(/^Compra0,9\d+Venda0,9\d+USD$/)

  await test.step('typing narrows the rates, and a pick filters the tab', async () => {
    await shown(page, 'search').click()
    // Two small letters find NOK, so the search ignores case and looks inside the code. The array
    // also demands that no other row is left.
    await page.getByRole('searchbox').fill('ok')
    await expect(rates(page)).toHaveText([/NOK/])
    await page.getByRole('searchbox').fill('')
    await shown(page, 'item-GBP').click()
    await expect(rates(page)).toHaveText([/GBP/])
    // Clearing the search must lift the filter that the pick has set, bringing back all eight
    // rows.
    await shown(page, 'cleanSearch').click()
    await expect(rates(page)).toHaveCount(8)
  })

  await test.step('a refused base currency is told, and can be picked again', async () => {
    bank.disturb('exchange-rates', { refuse: { code: 2366 }, times: 1 })
    await shown(page, 'baseCurrency').click()
    await shown(page, 'currency-USD').click()
    await expect(page.getByText('Não foi possível obter as taxas de câmbio')).toBeVisible()
    await page.getByRole('button', { name: 'OK', exact: true }).click()
    // Picked without opening the list again: it must still be there after the refusal has been
    // dismissed.
    await shown(page, 'currency-CHF').click()
    await expect(shown(page, 'baseCurrency')).toHaveText('CHF')
    await expect(shown(page, 'rate-EUR')).toBeVisible()
    await settled(page)
  })

  await shown(page, 'baseCurrency').click()
  await expect(shown(page, 'currency-USD')).toBeVisible()
  await settled(page)
  // The step back closes only the list of currencies; the rates are still there behind it.
  await page.goBack()
  await expect(shown(page, 'rate-EUR')).toBeVisible()
  await shown(page, 'back').click()
  await expect(shown(page, 'password')).toBeVisible()
  // One request for the first view and one for each pick, the refused one included. Searching and
  // reopening the list send nothing.
  expect(queries).toEqual(['EUR', 'USD', 'CHF'].map(ratesQuery))
  expect(bank.requests().filter(request => request.authorization)).toEqual([])
})

test('a customer finds the rates of bank notes above the tab bar', async ({ page }) => {
  const queries = queriesOf(page, 'exchange-rates')
  await logIn(page, 'ana', 'sandbox1')
  await expectDashboard(page)
  await page.getByTestId('tab-More').click()
  await page.getByTestId('menu-exchange-rate').click()
  await shown(page, 'tab-ExchangeRatenotes').click()

  await expect(page.getByTestId('rate-DKK').last()).toBeInViewport()
  await expect(page.getByTestId('rate-SEK')).not.toBeInViewport()
  await expect(page.getByTestId('tab-Dashboard')).toBeVisible()
  // One query asks for both types of rates, so changing to the tab for notes fetches nothing more.
  expect(queries).toEqual([ratesQuery('EUR')])
})
