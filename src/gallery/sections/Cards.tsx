/*
 * Shows a swipeable row, avatars, an image upload, badges and the card types. Two pieces of state
 * link the samples: the name of the last thing pressed appears in the swipe row's label, and an
 * uploaded photo appears in two of the avatars. Neither outlives the section.
 */
import { useState } from 'react'
import { useTheme } from '@/theme/Provider'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import Badge from '@/ui/base/Badge'
import Card from '@/ui/base/Card'
import Text from '@/ui/base/Text'
import IconButton from '@/ui/buttons/IconButton'
import UploadImage from '@/ui/form/UploadImage'
import Swipeout from '@/ui/lists/Swipeout'
import Specimen from '../Specimen'

/**
 * Shared by the card samples, so that they differ in type and not in padding.
 */
const padded = { padding: spacings.sm }

export default function Cards() {
  const theme = useTheme()
  // Undefined until a picture is uploaded. The avatars then show it, and the upload gets its
  // delete handler only while there is a photo to remove; deleting returns the avatars to having
  // no image.
  const [photo, setPhoto] = useState<string>()
  const [pressed, setPressed] = useState('nothing')
  // Builds one action for the swipe row. The name does three jobs: it picks the icon, serves as
  // the test id and is what the label reports, so `delete` shows as "pressed: delete". It sits
  // inside the component because the background comes from the current theme.
  const swipeButton = (name: string, role: 'primary' | 'warning') => ({
    backgroundColor: theme.color(role),
    component: (
      <IconButton name={name} size="md" color="white" noBackground testID={name} onPress={() => setPressed(name)} />
    ),
  })

  // The cards at the end are listed from Card.CARD_TYPES, so a type added there appears here
  // without a change. The last avatar has neither letter nor image, to show the bare fallback.
  return (
    <>
      <Specimen label={`Swipe row; pressed: ${pressed}`} flush>
        <Swipeout
          testID="swipeRow"
          leftButtons={[swipeButton('share', 'primary')]}
          rightButtons={[swipeButton('edit', 'primary'), swipeButton('delete', 'warning')]}
        >
          <Card
            type="bordered-last"
            touch="highlight"
            onPress={() => setPressed('row')}
            style={{ padding: spacings.md }}
          >
            <Text>Swipe to either side</Text>
          </Card>
        </Swipeout>
      </Specimen>
      <Specimen label="Avatars" row>
        <Avatar letter="m" />
        <Avatar letter="m" size="md" squared image={photo} />
        <Avatar letter="m" size="lg" image={photo} />
        <Avatar />
      </Specimen>
      <Specimen label="Image upload" row>
        <UploadImage
          label="Upload profile image"
          title="Select picture"
          onUpload={({ file }) => setPhoto(file)}
          onDelete={photo ? () => setPhoto(undefined) : undefined}
        />
      </Specimen>
      <Specimen label="Badges" row>
        <Badge label="EUR" />
        <Badge label="AOA" color="primary" rounded />
        <Badge label="Paid" color="success-light" fill rounded />
        <Badge label="Corporate" color="primary" fill pill rounded />
        <Badge label="Soon" fill pill />
        <Badge label="Overdue" color="warning" pill rounded />
      </Specimen>
      <Specimen label="Badge on the gradient" row gradient>
        <Badge label="EUR" fill textProps={{ color: 'white', type: 'footnote' }} />
      </Specimen>
      <Specimen label="Cards" style={{ gap: spacings.md, paddingVertical: spacings.md, backgroundColor: '#f2f4f8' }}>
        <Card touch="opacity" style={padded}>
          <Text>plain, dims when pressed</Text>
        </Card>
        {Object.values(Card.CARD_TYPES).map(type => (
          <Card key={type} type={type} style={padded}>
            <Text>{type}</Text>
          </Card>
        ))}
      </Specimen>
    </>
  )
}
