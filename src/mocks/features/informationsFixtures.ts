import { normalizer } from '@/features/public/informations/normalizer'
import { getAds } from '../replies/ads'
import { getInstitutional } from '../replies/institutional'
import { getNews } from '../replies/news'
import { getOnboard } from '../replies/onboard'

export const informationsFixtures = {
  newsList: { raw: getNews, normalized: normalizer.news(getNews) },
  institutional: { raw: getInstitutional, normalized: normalizer.institutional(getInstitutional) },
  onboard: { raw: getOnboard, normalized: normalizer.onboard(getOnboard) },
  ads: { raw: getAds, normalized: normalizer.ads(getAds) },
}
