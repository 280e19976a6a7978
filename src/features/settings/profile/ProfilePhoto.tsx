/*
 * Draws the avatar beside the name and carries out what the upload link reports. A new photo goes
 * to the bank and then to the store, and the image on screen comes from the profile passed in, so
 * a refused upload leaves the old one in view. The only state kept here tells whether the last
 * picture could not be read.
 */
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { deleteProfileImage, updateUserPhoto } from '@/features/access/profiles/actions'
import { ProfileName } from '@/features/access/profiles/ProfileName'
import { useAppDispatch } from '@/reducers/hooks'
import { addProfileImage } from '@/reducers/profiles/actions'
import type { Profile } from '@/reducers/profiles/types'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Avatar from '@/ui/base/Avatar'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import UploadImage, { type UploadResult } from '@/ui/form/UploadImage'
import { useAttempt } from '@/ui/screen/useAttempt'

/** The customer's photo and name, with the link that changes or deletes the photo. */
export function ProfilePhoto({ profile: { userId, name, image } }: { profile: Profile }) {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const attempt = useAttempt()
  const [isUnreadable, setUnreadable] = useState(false)

  // A result without a file means that no picture could be had: the message appears and nothing is
  // sent. With a file the message goes, and the store takes the photo only if the attempt at the
  // bank gives a truthy result.
  async function onUpload({ file }: UploadResult) {
    setUnreadable(!file)
    // The bank first: the next login replaces the photo on this device by the one that the bank holds.
    if (file && (await attempt(dispatch(updateUserPhoto(file))))) dispatch(addProfileImage(userId, file))
  }

  // Clears the message first, since it spoke of an earlier picture. The link offers deletion only
  // while the profile has an image.
  function onAvatarDelete() {
    setUnreadable(false)
    attempt(dispatch(deleteProfileImage()))
  }

  return (
    <View testID="profilePhoto" style={styles.block}>
      <View style={styles.row}>
        <View aria-hidden>
          <Avatar image={image} size="md" letter={name.charAt(0)} />
        </View>
        <View style={styles.texts}>
          <ProfileName name={name} />
          <UploadImage
            label={intl.formatMessage({ id: 'settings.profile.avatarEdit' })}
            title={intl.formatMessage({ id: 'setup.image.picker' })}
            onUpload={onUpload}
            onDelete={image ? onAvatarDelete : undefined}
          />
        </View>
      </View>
      {isUnreadable && <FormErrorMessage errorMessage={intl.formatMessage({ id: 'setup.image.unreadable' })} />}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { rowGap: spacings.xs, paddingHorizontal: spacings.md, paddingTop: spacings.sm },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: spacings.sm },
  texts: { flex: 1, alignItems: 'flex-start' },
})
