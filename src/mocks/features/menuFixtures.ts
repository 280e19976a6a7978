import { normalizeMenus } from '@/features/frame/menu/schemas'
import { menusSample } from '../replies/menus'

export const menuFixtures = {
  menus: { raw: menusSample, normalized: normalizeMenus(menusSample) },
}
