/*
 * Opens the branch map from the login screen, without logging in, and checks that list, search,
 * markers and the card of the selected branch stay in step. Being in the viewport is what tells
 * whether the map has moved or a panel has slid away, since elements may exist outside it. The
 * second test switches the following of the visitor's position on and off.
 */
import type { Page } from '@playwright/test'
import { openLogin, shown } from './support/steps.ts'
import { expect, test } from './support/test.ts'

async function openMap(page: Page) {
  await openLogin(page)
  await shown(page, 'markers').click()
}

test('a visitor finds a branch in the list and in the search, and no third party hears of it', async ({
  page,
  bank,
}) => {
  const hosts = new Set<string>()
  // Listens before the map is opened, so its first requests are counted. Addresses such as data:
  // are skipped, as they name no host.
  page.on('request', request => request.url().startsWith('http') && hosts.add(new URL(request.url()).host))
  const selected = shown(page, 'selectedLocation')
  await openMap(page)
  await expect(selected).toContainText('Sede')
  await expect(page.getByTestId('marker-10')).toBeInViewport()
  await expect(page.getByTestId('marker-21')).not.toBeInViewport()

  // The second round picks 21 again after 12 was selected, so the filter, the selection and the
  // movement of the map must all work more than once.
  for (const _ of ['a pick', 'the same pick again']) {
    await shown(page, 'search').click()
    await shown(page, 'mapSearch').click()
    await page.getByRole('radio', { name: 'Porto' }).click()
    await expect(shown(page, 'location-12')).toBeHidden()
    await shown(page, 'location-21').click()
    await expect(selected).toContainText('Agência dos Aliados')
    await expect(page.getByTestId('marker-21')).toBeInViewport()

    await shown(page, 'locations').click()
    await expect(shown(page, 'callNumber')).toBeInViewport()
    await shown(page, 'location-12').click()
    await expect(selected).toContainText('Agência do Chiado')
    await expect(shown(page, 'callNumber')).not.toBeInViewport()
  }

  await shown(page, 'locations').click()
  await expect(shown(page, 'callNumber')).toBeInViewport()
  await page.goBack()
  await expect(shown(page, 'callNumber')).not.toBeInViewport()
  await expect(selected).toBeInViewport()

  // One element in the list means the markers were fetched once for all the picks, and without a
  // session.
  expect(bank.requests('app/configuration/markers')).toEqual([
    expect.objectContaining({ query: { language: 'PT', channel: 'INT' }, authorization: undefined }),
  ])
  expect(hosts.size).toBe(1)
})

test('a refused position is told and leaves the map usable; an allowed one is followed', async ({ page, context }) => {
  // An empty list grants nothing, so the browser refuses the position until the permission is
  // given below.
  await context.grantPermissions([])
  await openMap(page)
  await shown(page, 'location').click()
  await expect(page.getByRole('alertdialog')).toContainText('não foi possível obter a sua localização')
  await page.getByRole('alertdialog').getByRole('button').click()
  await expect(shown(page, 'location')).not.toBeChecked()

  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 41.147, longitude: -8.611 })
  await shown(page, 'location').click()
  await expect(page.getByTestId('ownPosition')).toBeInViewport()
  await expect(page.getByTestId('marker-21')).toBeInViewport()
  await expect(page.getByTestId('selectedLocation')).not.toBeInViewport()

  // Switching the position off brings back the first view, with marker 10 and the card.
  await shown(page, 'location').click()
  await expect(page.getByTestId('marker-10')).toBeInViewport()
  await expect(page.getByTestId('selectedLocation')).toBeInViewport()

  await shown(page, 'location').click()
  await expect(page.getByTestId('selectedLocation')).not.toBeInViewport()
  await shown(page, 'search').click()
  // Picking a branch ends the following, so the switch must turn itself off.
  await shown(page, 'location-51').click()
  await expect(page.getByTestId('marker-51')).toBeInViewport()
  await expect(page.getByTestId('selectedLocation')).toContainText('Agência de Faro')
  await expect(shown(page, 'location')).not.toBeChecked()
})
