import { useState } from 'react'
import { useIntl } from 'react-intl'
import { View } from 'react-native'
import { updateUserPhoto } from '@/features/access/profiles/actions'
import { useAppDispatch, useAppSelector } from '@/reducers/hooks'
import { addProfileImage, skipSetupImage } from '@/reducers/profiles/actions'
import { getSessionProfile } from '@/reducers/profiles/selectors'
import { StyleSheet } from '@/theme/scaling'
import { spacings } from '@/theme/spacings'
import Button from '@/ui/buttons/Button'
import FormErrorMessage from '@/ui/form/FormErrorMessage'
import type { UploadResult } from '@/ui/form/UploadImage'
import { AvatarPicker } from './AvatarPicker'
import defaultPictures from './defaultPictures.json'
import { SetupStep } from './SetupStep'
import { StepHeading } from './StepHeading'
import { useSetupStep } from './useSetupStep'

export default function DProfile() {
  const intl = useIntl()
  const dispatch = useAppDispatch()
  const { userId, goOn } = useSetupStep()
  const letter = useAppSelector(state => getSessionProfile(state)?.name.charAt(0) ?? '')
  const [pictures, setPictures] = useState(defaultPictures)
  const [selected, setSelected] = useState(0)
  const [isPicking, setPicking] = useState(false)
  const [failure, setFailure] = useState<'unreadable' | 'notSaved'>()
  const images = [undefined, ...pictures]

  function select(index: number) {
    setSelected(index)
    setFailure(undefined)
  }

  function add({ file }: UploadResult) {
    if (!file) return setFailure('unreadable')
    setPictures(others => [file, ...others])
    select(1)
  }

  const skip = () => goOn(skipSetupImage(userId))

  function save() {
    const image = images[selected]
    if (!image) return skip()
    setFailure(undefined)
    // The bank first: the next greeting replaces the photo on this device by the one that the bank holds.
    dispatch(updateUserPhoto(image)).then(
      () => goOn(addProfileImage(userId, image)),
      () => setFailure('notSaved'),
    )
  }

  return (
    <SetupStep testID="profileSetup" isBusy={isPicking} onNext={save}>
      <StepHeading
        title={intl.formatMessage({ id: 'setup.profile' })}
        message={intl.formatMessage({ id: 'setup.image.message' })}
      />
      <AvatarPicker
        images={images}
        letter={letter}
        selected={selected}
        onImageChange={select}
        onUploadPress={add}
        isPicking={isPicking}
        onPickingChange={setPicking}
      />
      <View style={styles.failure}>
        <FormErrorMessage errorMessage={failure && intl.formatMessage({ id: `setup.image.${failure}` })} />
        {failure === 'notSaved' && (
          <Button type="light" testID="skipImage" onPress={skip}>
            {intl.formatMessage({ id: 'setup.image.skip' })}
          </Button>
        )}
      </View>
    </SetupStep>
  )
}

const styles = StyleSheet.create({ failure: { marginTop: 'auto', rowGap: spacings.sm, padding: spacings.md } })
