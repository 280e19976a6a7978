import type { InformationImage, InstitutionalReply, NewsReply } from '@/api/records/informations'
import { normalize } from '@/utils/normalize'
import type { Institutional, News, PictureKind, Pictures } from './types'

const pictures =
  (kind: PictureKind) =>
  (reply: Partial<Record<PictureKind, InformationImage[]>>): Pictures => {
    const images = reply[kind] ?? []
    return {
      entities: { [kind]: Object.fromEntries(images.map(image => [image.id, image])) },
      result: images.map(image => image.id),
    }
  }

export const normalizer = {
  news: ({ news, images }: NewsReply): News => ({ news: normalize(news, 'id'), images: normalize(images, 'id') }),

  institutional: ({ list, site }: InstitutionalReply): Institutional => ({
    institutional: normalize(list, 'id'),
    site: site ?? '',
  }),

  onboard: pictures('onboard'),

  ads: pictures('ads'),
}
