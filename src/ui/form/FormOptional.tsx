import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { inject, type Themed } from '@/theme/inject'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import type { Theme } from '@/theme/themeCreator'
import Switch from './Switch'

type Props = {
  label: string
  onOptionalChange: (isOpen: boolean) => void
  openOnMount?: boolean
  /** Given, it decides; else the section keeps its own state. */
  isOpen?: boolean
  children: ReactNode
}

/** What few customers fill in, behind a switch. */
export function DOptional({
  label,
  onOptionalChange,
  openOnMount = false,
  children,
  style,
  ...props
}: Themed<Props, typeof styles>) {
  const [switchedOn, setSwitchedOn] = useState(openOnMount)
  const { isOpen = switchedOn } = props

  function change(open: boolean) {
    setSwitchedOn(open)
    onOptionalChange(open)
  }

  return (
    <View style={[style.band, style.parent]}>
      <Switch testID="optional" label={label} active={isOpen} onChange={change} />
      {isOpen && <View style={style.fields}>{children}</View>}
    </View>
  )
}
DOptional.displayName = 'Form.Optional'

const styles = (theme: Theme) =>
  StyleSheet.create({
    band: {
      paddingHorizontal: spacings.md,
      paddingVertical: spacings.xs,
      borderTopWidth: 1,
      borderColor: theme.color('dark', 'lighter'),
      backgroundColor: theme.color('dark', 'lighter', 'primary'),
    },
    fields: { rowGap: spacings.xs, paddingVertical: spacings.xs },
  })

export default inject(DOptional, styles)
