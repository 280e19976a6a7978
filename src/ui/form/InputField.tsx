import { inject, type Themed } from '@/theme/inject'
import AnimatedTextField, { type AnimatedTextFieldProps } from '@/ui/AnimatedTextField'
import TextField, { type TextFieldProps } from '@/ui/TextField'
import type { inputThemes } from '@/utils/constants'
import type { ValueOf } from '@/utils/valueOf'
import { withField } from './withField'

type Props = TextFieldProps &
  AnimatedTextFieldProps & {
    /** Set by the edition, not by screens. */
    type?: ValueOf<typeof inputThemes>
  }

export function DInputField({ type, theme: _, ...props }: Themed<Props>) {
  return type === 'simple' ? <TextField {...props} /> : <AnimatedTextField {...props} />
}
DInputField.displayName = 'InputField'

export default withField(inject(DInputField))
