import { laterDrawings } from './banks/laterDrawings'
import { morvIcons } from './banks/morvIcons'
import { quelmoIcons } from './banks/quelmoIcons'
import { logoIcons } from './brand/logo'
import { categoryGlyphs } from './common/categoryGlyphs'
import { interfaceGlyphs } from './common/interfaceGlyphs'
import { productGlyphs } from './common/productGlyphs'
import { tabIcons } from './common/tabIcons'
import type { Drawing } from './drawing'

// Every bank's set is part of every build; the edition's `optionIcons` decides which one its menus show.
const drawings = {
  ...tabIcons,
  ...quelmoIcons,
  ...morvIcons,
  ...logoIcons,
  ...productGlyphs,
  ...interfaceGlyphs,
  ...categoryGlyphs,
}

/** Every drawing by its name. A map, because names also come from the bank: "constructor" must find nothing. */
export const IconRegistry: ReadonlyMap<string, Drawing> = new Map([...Object.entries(drawings), ...laterDrawings])
