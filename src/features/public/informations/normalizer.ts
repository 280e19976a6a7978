import type { InformationImage, InstitutionalReply, NewsReply } from '@/api/records/informations'
import { having, normalize } from '@/utils/normalize'
import { withoutNulls } from '@/utils/withoutNulls'
import type { Institutional, News, PictureKind, Pictures } from './types'

const pictures =
  (kind: PictureKind) =>
  (reply: Partial<Record<PictureKind, InformationImage[]>>): Pictures => {
    // One without its data would be a blank page.
    const { entities, result } = normalize(having(withoutNulls(reply)[kind], 'data'), 'id')
    return { entities: { [kind]: entities }, result }
  }

export const normalizer = {
  news(reply: NewsReply): News {
    const { news, images } = withoutNulls(reply)
    return { news: normalize(news, 'id'), images: normalize(images, 'id') }
  },

  institutional(reply: InstitutionalReply): Institutional {
    const { list, site = '' } = withoutNulls(reply)
    return { institutional: normalize(list, 'id'), site }
  },

  onboard: pictures('onboard'),

  ads: pictures('ads'),
}
