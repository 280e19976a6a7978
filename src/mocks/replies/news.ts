/*
 * Gives four news articles, newest first, with a shared body and a separate list of images.
 * Articles point to images by `imageId`; 3 and 4 have no image of their own, and the list also
 * holds one called 'default'.
 */
import type { NewsReply } from '@/api/records/informations'
import { png } from './files'

/**
 * `trim` removes the space that the last repetition leaves at the end.
 */
const body = 'O banco continua a crescer ao lado dos seus clientes, com novos serviços e mais balcões. '
  .repeat(4)
  .trim()

/**
 * The day is 4 - index after a fixed 0, so the dates run from 2018-06-04 to 2018-06-01; a fifth
 * title would give day 00.
 */
export const getNews: NewsReply = {
  news: ['Nova agência no Porto', 'Poupe com objetivos', 'Levante sem cartão', 'Horário de verão'].map(
    (title, index) => ({
      id: index + 1,
      title,
      body,
      source: '',
      date: `2018-06-0${4 - index}`,
      imageId: String(index + 1),
    }),
  ),
  images: [
    { id: 'default', image: png.grey },
    { id: '1', image: png.blue },
    { id: '2', image: png.green },
  ],
}
