import { type ReactNode, useEffect } from 'react'
import { useIntl } from 'react-intl'
import { type Choice, choiceSheet } from '@/platform/choiceSheet'
import { imagePicker, type PickedImage, type ResizeConfig } from '@/platform/imagePicker'
import Text from '@/ui/base/Text'
import { useGoneRef } from '@/ui/base/useGoneRef'
import Button from '@/ui/buttons/Button'

/** `file` is the resized image as a data URI. */
type UploadedImage = Omit<PickedImage, 'file'> & { file: string; fileFormat: string; fileName: string }
export type UploadResult = UploadedImage | { file?: undefined; error: unknown }

type Props = {
  label?: string
  /** Of the sheet that offers the camera and the gallery. */
  title?: string
  /** What it returns is waited for before the field is free again. */
  onUpload?: (result: UploadResult) => unknown
  onCancel?: () => void
  /** With it the sheet also offers to delete. */
  onDelete?: () => void
  /** Told true when the sheet opens, and false when the picture is ready, or there will be none. */
  isRefreshing?: (refreshing: boolean) => void
  resizeConfig?: ResizeConfig
  /** Draws the touch target in place of the link. */
  children?: (target: { onPress: () => void }) => ReactNode
}

const profilePhoto: ResizeConfig = { maxWidth: 256, maxHeight: 256, format: 'PNG', quality: 100 }

async function prepare(image: PickedImage, config: ResizeConfig): Promise<UploadResult> {
  const extension = config.format.toLowerCase()
  const name = image.fileName || image.uri.slice(image.uri.lastIndexOf('/') + 1)
  try {
    return {
      ...image,
      file: `data:image/${extension};base64,${await imagePicker.resize(image.uri, config)}`,
      fileFormat: `image/${extension}`,
      fileName: `${name.replace(/\.[^.]*$/, '')}.${extension}`,
    }
  } catch (error) {
    return { error }
  }
}

export function DUploadImage({
  label = '',
  title,
  onUpload,
  onCancel,
  onDelete,
  isRefreshing,
  resizeConfig = profilePhoto,
  children,
}: Props) {
  const intl = useIntl()
  // The session may end while the sheet is open, and a picture belongs to the customer who was asked for it.
  const gone = useGoneRef()
  useEffect(() => choiceSheet.close, [])

  async function open() {
    const choices: Choice<'camera' | 'gallery' | 'delete'>[] = [
      { name: 'camera', text: intl.formatMessage({ id: 'setup.image.takePhoto' }) },
      { name: 'gallery', text: intl.formatMessage({ id: 'setup.image.galleryPhoto' }) },
    ]
    if (onDelete) choices.push({ name: 'delete', text: intl.formatMessage({ id: 'app.delete' }), destructive: true })

    isRefreshing?.(true)
    try {
      const choice = await choiceSheet.ask({ title, choices, cancel: intl.formatMessage({ id: 'app.cancel' }) })
      if (gone.current) return
      if (choice === 'delete') return onDelete?.()
      const image = choice && (await imagePicker.pick(choice))
      if (gone.current) return
      if (image) await onUpload?.(await prepare(image, resizeConfig))
      else onCancel?.()
    } catch (error) {
      if (!gone.current) onUpload?.({ error })
    } finally {
      isRefreshing?.(false)
    }
  }

  if (children) return children({ onPress: open })
  return (
    <Button type="link" testID="openPicker" onPress={open}>
      <Text type="footnote" color="primary">
        {label}
      </Text>
    </Button>
  )
}
DUploadImage.displayName = 'UploadImage'

export default DUploadImage
