import type { InformationImage, InstitutionalReply, NewsReply } from '@/api/records/informations'
import { having, normalize } from '@/utils/normalize'
import type { Institutional, News, PictureKind, Pictures } from './types'

const pictures =
  (kind: PictureKind) =>
  (reply: Partial<Record<PictureKind, InformationImage[]>>): Pictures => {
    // One without its data would be a blank page.
    const { entities, result } = normalize(having(reply[kind], 'data'), 'id')
    return { entities: { [kind]: entities }, result }
  }

export const normalizer = {
  news: ({ news, images }: NewsReply): News => ({ news: normalize(news, 'id'), images: normalize(images, 'id') }),

  institutional: ({ list, site = '' }: InstitutionalReply): Institutional => ({
    institutional: normalize(list, 'id'),
    site,
  }),

  onboard: pictures('onboard'),

  ads: pictures('ads'),
}
