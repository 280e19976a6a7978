import { StyleSheet, View } from 'react-native'
import { laterSets } from '@/icons/banks/laterDrawings'
import { morvIcons } from '@/icons/banks/morvIcons'
import { quelmoIcons } from '@/icons/banks/quelmoIcons'
import { logoIcons } from '@/icons/brand/logo'
import { categoryGlyphs } from '@/icons/common/categoryGlyphs'
import { interfaceGlyphs } from '@/icons/common/interfaceGlyphs'
import { productGlyphs } from '@/icons/common/productGlyphs'
import { tabIcons } from '@/icons/common/tabIcons'
import { IconRegistry } from '@/icons/registry'
import Icon, { type IconProps } from '@/ui/base/Icon'
import Text from '@/ui/base/Text'
import Specimen from '../Specimen'

/** Each set at the size and in the colour that screens show it in. */
const sets: ({ label: string; names: string[] } & IconProps)[] = [
  { label: 'Tabs', names: Object.keys(tabIcons), color: 'dark-light' },
  { label: 'Active forms', names: [...Object.keys(tabIcons), 'schedule', 'eye'], color: 'primary', active: true },
  { label: 'Interface', names: Object.keys(interfaceGlyphs) },
  { label: 'Movement categories', names: Object.keys(categoryGlyphs), size: 'sm', color: 'primary' },
  { label: 'morv', names: Object.keys(morvIcons), size: 'lg' },
  { label: 'quelmo', names: Object.keys(quelmoIcons), size: 'lg' },
  ...Object.keys(laterSets).map(suffix => ({
    label: suffix,
    names: [...IconRegistry.keys()].filter(name => name.endsWith(`-${suffix}`)),
    size: 'lg' as const,
    // White lines, which only their own edition gives a ground.
    style: suffix === 'pilo' && { backgroundColor: 'dimgray' },
  })),
  { label: 'Logos', names: Object.keys(logoIcons), size: 'lg', color: 'primary' },
  { label: 'Products', names: Object.keys(productGlyphs), size: 'xxl' },
]

export default function Icons() {
  return sets.map(({ label, names, ...icon }) => (
    <Specimen key={label} label={label} row style={styles.set}>
      {names.map(name => (
        <View key={name} style={icon.size === 'xxl' ? [styles.cell, styles.wide] : styles.cell}>
          <Icon name={name} {...icon} />
          <Text type="caption" color="dark-light" numberOfLines={3} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </Specimen>
  ))
}

const styles = StyleSheet.create({
  set: { alignItems: 'flex-start', columnGap: 0 },
  cell: { width: '25%', alignItems: 'center', gap: 6, padding: 2 },
  wide: { width: '33%' },
  name: { textAlign: 'center' },
})
