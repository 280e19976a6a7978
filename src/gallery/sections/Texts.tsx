/*
 * Shows the text component in its types and colours, then its line limit and its loading
 * placeholders. The types are read from `Text.TYPES`, so a new one appears by itself, whereas a
 * new colour has to be added by hand to `onWhite` or `onGradient`.
 */
import { View } from 'react-native'
import { useTheme } from '@/theme/Provider'
import Placeholder from '@/ui/base/Placeholder'
import Text from '@/ui/base/Text'
import Specimen from '../Specimen'

/**
 * Made once at module level: wrapped during a render, it would be a new component type each time,
 * and React would mount it afresh.
 */
const Picture = Placeholder('Box')(View)
/**
 * Drawn twice, plain and disabled. `as const` keeps the names as literal types instead of widening
 * them to `string`.
 */
const onWhite = ['dark', 'dark-light', 'dark-light-solid', 'dark-lighter', 'primary', 'warning', 'success'] as const
const onGradient = ['white', 'white-disabled', 'primary-contrast'] as const
const longText = 'Transfers ordered after three in the afternoon reach the other bank on the next working day.'

export default function Texts() {
  const theme = useTheme()
  return (
    <>
      <Specimen label="Types">
        {Object.values(Text.TYPES).map(type => (
          <Text key={type} type={type}>{`${type} 1 250,00`}</Text>
        ))}
      </Specimen>
      {[false, true].map(disabled => (
        <Specimen key={String(disabled)} label={disabled ? 'Colours, disabled' : 'Colours'} row>
          {onWhite.map(color => (
            <Text key={color} color={color} disabled={disabled}>
              {color}
            </Text>
          ))}
        </Specimen>
      ))}
      <Specimen label="On the gradient" row gradient>
        {onGradient.map(color => (
          <Text key={color} color={color}>
            {color}
          </Text>
        ))}
        <Text color="white" raised>
          raised
        </Text>
        <Text placeholder={{ width: '30%', color: theme.color('common', 'white', 'secondary') }}>Loading</Text>
      </Specimen>
      <Specimen label="One line, and running text">
        <Text>{longText}</Text>
        <Text numberOfLines={0}>{longText}</Text>
      </Specimen>
      <Specimen label="Placeholders" row>
        <Picture placeholder={{}} />
        <Text placeholder={{ width: '50%' }}>Loading</Text>
      </Specimen>
    </>
  )
}
