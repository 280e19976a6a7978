import type { ReactNode } from 'react'
import { View } from 'react-native'
import Specimen from './Specimen'

/** A view that would fill a screen, at a height of its own. */
export default function Page({ label, height, children }: { label: string; height: number; children: ReactNode }) {
  return (
    <Specimen label={label} flush>
      <View style={{ height }}>{children}</View>
    </Specimen>
  )
}
