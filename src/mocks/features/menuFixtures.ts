import { normalizeMenus } from '@/features/frame/menu/normalizer'
import { menusSample } from '../replies/menus'

export const menuFixtures = {
  menus: { raw: menusSample, normalized: normalizeMenus(menusSample) },
}
