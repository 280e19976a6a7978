import { StyleSheet } from 'react-native'
import type { InputType } from '@/api/records/configuration'
import { useTheme } from '@/theme/Provider'
import { scale } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import { minimumTarget } from '@/ui/base/Touchable'
import CodeBox from '@/ui/form/CodeBox'
import type { Boxes } from '@/ui/form/InputGroup'
import { getKeyboardType } from '@/utils/formatters'

export const BOX_SIDE = Math.max(minimumTarget + 2, Math.round(scale.horizontal(spacings.xxl + spacings.xxs)))

type Props = { boxes: Boxes; index: number; type?: InputType; label: string }

/** One asked character of the confirmation key or of the coordinates card. */
export default function PositionBox({ boxes, index, type, label }: Props) {
  const text = useTheme().textSetting('lg')
  return (
    <CodeBox
      boxes={boxes}
      index={index}
      testID={`coordinate${index}`}
      textInputProps={{ 'aria-label': label, keyboardType: getKeyboardType(type), style: text }}
      style={styles.box}
    />
  )
}

const styles = StyleSheet.create({ box: { width: BOX_SIDE, minHeight: BOX_SIDE } })
