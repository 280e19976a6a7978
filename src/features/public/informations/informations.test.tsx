import { fireEvent, screen } from '@testing-library/react-native'
import { Linking, Share } from 'react-native'
import type { Replies } from '@/mocks/cannedBank'
import { type MockOptions, mockStore } from '@/mocks/mockStore'
import { press, renderScreens } from '@/mocks/renderScreens'
import { getInstitutional } from '@/mocks/replies/institutional'
import { getNews } from '@/mocks/replies/news'
import { getAds } from './actions'
import { Informations } from './Informations'
import { getAdsImages } from './selectors'

async function open({ institutional = getInstitutional, news = getNews }: Replies, state?: MockOptions['state']) {
  const replies = { 'GET app/configuration/institutional': institutional, 'GET app/configuration/news': news }
  await renderScreens(Informations, { replies, state })
}

test.each([
  { site: 'https://bank.example', opened: [['https://bank.example']] },
  { site: 'javascript:alert(1)', opened: [] },
  { site: null, opened: [] },
])('the site $site', async ({ site, opened }) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue()
  await open({ institutional: { ...getInstitutional, site } })
  await press('institutional-1')
  await screen.findByRole('heading', { name: 'A nossa missão' })
  for (const link of screen.queryAllByTestId('openInstitutionalLink')) await fireEvent.press(link)
  expect(openURL.mock.calls).toEqual(opened)
})

test('an empty tab says so', async () => {
  await open({ institutional: { list: [null] }, news: { news: null } })
  expect(await screen.findByText('There are no available institutional news')).toBeVisible()
  await press('tab-News')
  expect(await screen.findByText('There are no available news')).toBeVisible()
})

test('news whose picture did not come show without one, and can be shared where that is switched on', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction', activityType: undefined })
  await open({}, { system: { config: { features: { enabled: true } } } })
  await press('tab-News')
  await screen.findByTestId('news-3')
  expect(screen.getAllByTestId('newsPicture', { includeHiddenElements: true })).toHaveLength(2)

  await press('news-3')
  await press('share')
  expect(share.mock.calls[0]?.[0].message).toMatch(/^Levante sem cartão\n\nO banco continua/)
})

test('news without a text share their title alone', async () => {
  const share = jest
    .spyOn(Share, 'share')
    .mockClear()
    .mockResolvedValue({ action: 'sharedAction', activityType: undefined })
  await open(
    { news: { news: [null, { id: 1, title: 'Open on Saturdays', body: null }], images: [null] } },
    { system: { config: { features: { enabled: true } } } },
  )
  for (const testID of ['tab-News', 'news-1', 'share']) await press(testID)
  expect(share.mock.calls[0]?.[0].message).toBe('Open on Saturdays')
})

test('a picture that comes twice shows once, and one without data not at all', async () => {
  const ads = [null, { id: 2, data: 'b' }, { id: 3, data: null }, { id: 1, data: 'a' }, { id: 2, data: 'b' }]
  const { store } = mockStore({ replies: { 'GET app/configuration/information/ads': { ads } } })
  await store.dispatch(getAds())
  expect(getAdsImages(store.getState()).map(({ id }) => id)).toEqual([2, 1])
})
