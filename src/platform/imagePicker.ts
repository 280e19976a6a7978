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
    const context = ImageManipulator.manipulate(uri)
    // Measured once decoded: the picker may tell no size, or that of a photo lying on its side.
    const original = await context.renderAsync()
    const factor = Math.min(1, maxWidth / original.width, maxHeight / original.height)
    const fit = (side: number) => Math.max(1, Math.round(side * factor))
    const resized = await context.resize({ width: fit(original.width), height: fit(original.height) }).renderAsync()
    try {
      const { base64 } = await resized.saveAsync({ format: SaveFormat[format], compress: quality / 100, base64: true })
      if (!base64) throw new Error('The image could not be read')
      return base64
    } finally {
      for (const nativeObject of [context, original, resized]) nativeObject.release()
    }
  },
}
