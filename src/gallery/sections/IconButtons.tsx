import Dot from '@/ui/base/Dot'
import Icon from '@/ui/base/Icon'
import IconButton, { type IconButtonProps } from '@/ui/buttons/IconButton'
import Specimen from '../Specimen'

const sizes = ['xs', 'sm', 'md'] as const
const actionBar = { justifyContent: 'space-around', alignItems: 'flex-start', flexWrap: 'nowrap' } as const

const Sample = (props: Omit<IconButtonProps, 'onPress'>) => <IconButton onPress={() => {}} {...props} />

export default function IconButtons() {
  return (
    <>
      <Specimen label="Sizes and colours" row>
        {sizes.map(size => (
          <Sample key={size} name="search" size={size} />
        ))}
        <Sample name="cross" color="dark" />
        <Sample name="delete" color="warning" />
      </Specimen>
      <Specimen label="No background" row>
        {sizes.map(size => (
          <Sample key={size} name="chevron-left" size={size} noBackground />
        ))}
        <Sample name="eye" aria-label="Show" size="md" color="dark-light" noBackground />
        <Sample name="eye" aria-label="Hide" size="md" color="primary" noBackground active />
        <Sample name="share" noBackground disabled />
      </Specimen>
      <Specimen label="Action bar" row style={actionBar}>
        <Sample name="share" size="md" label="Share" />
        <Sample name="edit" size="md" label="Customize" />
        <Sample name="bookmark" size="md" label="Saved" disabled />
      </Specimen>
      <Specimen label="On the gradient" row gradient style={actionBar}>
        <Sample name="arrow-to-bottom" size="md" color="white" label="Reinforce" />
        <Sample name="arrow-to-top" size="md" color="white" label="Mobilize" />
        <Sample name="cross" size="md" color="white" label="Cancel" disabled />
      </Specimen>
      <Specimen label="Link" row>
        <Sample name="location" type="link" label="Find a branch" noGutter />
      </Specimen>
      <Specimen label="Dot" row>
        <Dot>
          <Icon name="notifications" />
        </Dot>
        <Dot color="success">
          <Icon name="accounts" />
        </Dot>
      </Specimen>
    </>
  )
}
