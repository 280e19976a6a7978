/*
 * Types the news, the institutional texts and the pictures for onboarding and advertisements. News
 * items and their pictures come as two lists, joined by `imageId`, which an item may lack.
 */
import type { Language } from './configuration'

export type NewsItem = { id: number; title: string; body: string; source: string; date: string; imageId?: string }

export type NewsImage = { id: string; image: string }

export type NewsReply = { news: NewsItem[]; images: NewsImage[] }

/**
 * `id` may be a number or a text, and `1 === '1'` is false, so convert before comparing.
 */
export type InstitutionalItem = { id: number | string; title: string; description: string }

export type InstitutionalReply = { list: InstitutionalItem[]; site?: string }

/** `data` is the picture as a data URI. */
export type InformationImage = { id: number | string; language: Language; display: string; data: string; url: string }

export type OnboardReply = { onboard: InformationImage[] }

export type AdsReply = { ads: InformationImage[] }
