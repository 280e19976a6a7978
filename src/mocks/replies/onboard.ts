/*
 * Gives a single onboarding entry whose `data` is placeholder text, not an image.
 */
import type { OnboardReply } from '@/api/records/informations'

export const getOnboard: OnboardReply = {
  onboard: [{ id: 0, language: 'PT', display: '', data: 'image;data', url: '' }],
}
