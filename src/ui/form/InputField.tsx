import { inject, type Themed } from '@/theme/inject'
import type { inputThemes } from '@/utils/constants'
import type { ValueOf } from '@/utils/valueOf'
import AnimatedTextField, { type AnimatedTextFieldProps } from './AnimatedTextField'
import TextField, { type TextFieldProps } from './TextField'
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

/** The text field in the edition's look. */
export const EditionTextField = inject(DInputField)

export default withField(EditionTextField)
