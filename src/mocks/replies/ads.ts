import type { AdsReply } from '@/api/records/informations'
import { jpegHead } from './files'

export const getAds: AdsReply = { ads: [{ id: 0, language: 'PT', display: '', data: jpegHead, url: '' }] }
