import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerAsset,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker'

export type PickedImage = ImagePickerAsset
export type ResizeConfig = { maxWidth: number; maxHeight: number; format: keyof typeof SaveFormat; quality: number }

// Both libraries bring their own browser form, so this one serves phones and browsers.
export const imagePicker = {
  /** Answers with nothing when cancelled. A photo stays in the application's cache: it may show a document. */
  async pick(source: 'camera' | 'gallery'): Promise<PickedImage | undefined> {
    if (source === 'camera' && !(await requestCameraPermissionsAsync()).granted) {
      throw new Error('The camera may not be used')
    }
    const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync
    const { assets } = await launch({ mediaTypes: 'images' })
    return assets?.[0]
  },

  /** The image in base64, made smaller where it exceeds the limits, its proportions kept. */
  async resize(uri: string, { maxWidth, maxHeight, format, quality }: ResizeConfig): Promise<string> {
    // Made smaller as it is decoded: a whole photo of a new phone's camera takes hundreds of megabytes.
    const context = ImageManipulator.manipulate(uri, { maxWidth, maxHeight })
    const image = await context.renderAsync()
    try {
      const { base64 } = await image.saveAsync({ format: SaveFormat[format], compress: quality / 100, base64: true })
      if (!base64) throw new Error('The image could not be read')
      return base64
    } finally {
      for (const nativeObject of [context, image]) nativeObject.release()
    }
  },
}
