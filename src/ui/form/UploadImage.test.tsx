/*
 * Runs the upload from the press to the last callback, with the system's sheet, picker and image
 * tools replaced. `upload` plays one choice and returns the callbacks as a list of events, which
 * the table compares in full, order included. The last tests end the session at two moments and
 * check that nothing arrives afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ActionSheetIOS } from 'react-native'
import { renderInApp } from '@/mocks/renderInApp'
import { settle } from '@/mocks/renderScreens'
import UploadImage from './UploadImage'

/**
 * Jest lifts `jest.mock` above these lines and lets its factory use outer names only if they begin
 * with "mock". The arrow functions in the factory read them when called, by which time they exist.
 */
const mockLaunch = jest.fn()
const mockPermission = jest.fn()
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: () => mockLaunch(),
  launchImageLibraryAsync: () => mockLaunch(),
  requestCameraPermissionsAsync: () => mockPermission(),
}))

// An image's address tells its size, and its "base64" the size at which it was decoded.
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { PNG: 'png' },
  ImageManipulator: {
    manipulate(uri: string, { maxWidth = Infinity, maxHeight = Infinity } = {}) {
      const [width = 0, height = 0] = (uri.match(/\d+/g) ?? []).map(Number)
      const scale = Math.min(1, maxWidth / width, maxHeight / height)
      return {
        release() {},
        async renderAsync() {
          if (!width) throw new Error('Not an image')
          return { release() {}, saveAsync: async () => ({ base64: `${width * scale}x${height * scale}` }) }
        },
      }
    },
  },
}))

afterEach(() => jest.restoreAllMocks())

type Case = { choice: string; asset?: { uri: string; fileName?: string }; granted?: boolean; deletable?: boolean }

async function upload({ choice, asset, granted = true, deletable }: Case) {
  // `assets: null` is how the picker says that the customer left without a picture.
  mockLaunch.mockResolvedValue({ assets: asset ? [asset] : null })
  mockPermission.mockResolvedValue({ granted })
  // The sheet answers at once with the position of the wanted text, so `choice` has to match the
  // text of an option exactly.
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation(({ options }, answer) => answer(options.indexOf(choice)))

  const events: unknown[] = []
  await renderInApp(
    <UploadImage
      onUpload={result => events.push(result.file === undefined ? 'failed' : [result.fileName, result.file])}
      onCancel={() => events.push('cancelled')}
      onDelete={deletable ? () => events.push('deleted') : undefined}
      isRefreshing={isBusy => events.push(isBusy ? 'busy' : 'free')}
    />,
  )
  await fireEvent.press(screen.getByTestId('openPicker'))
  // Three events make a whole run: busy, the outcome and free. The last one comes from a `finally`
  // block, so it is due after failures as well.
  await waitFor(() => expect(events).toHaveLength(3))
  return events
}

const gallery = 'Choose from gallery'
const camera = 'Take a photo'
const png = 'data:image/png;base64,'

// Only the last extension is replaced, so "IMG.0001.jpg" becomes "IMG.0001.png"; without a
// `fileName` the last part of the address serves. The refused camera has no asset either, so
// "failed" instead of "cancelled" shows that the refusal itself was noticed. Leaving the sheet is
// tried with the delete option present, to tell the two apart.
test.each([
  {
    name: 'a large picture is shrunk in proportion and renamed',
    choice: gallery,
    asset: { uri: 'file:///1000x2000', fileName: 'IMG.0001.jpg' },
    outcome: ['IMG.0001.png', `${png}128x256`],
  },
  {
    name: 'a small one keeps its size, and a name without extension gains one',
    choice: camera,
    asset: { uri: 'file:///100x50/photo' },
    outcome: ['photo.png', `${png}100x50`],
  },
  { name: 'an unreadable one', choice: gallery, asset: { uri: 'file:///broken' }, outcome: 'failed' },
  { name: 'a refused camera', choice: camera, granted: false, outcome: 'failed' },
  { name: 'leaving the gallery', choice: gallery, outcome: 'cancelled' },
  { name: 'leaving the sheet', choice: 'Cancel', deletable: true, outcome: 'cancelled' },
  { name: 'deleting', choice: 'Delete', deletable: true, outcome: 'deleted' },
])('$name', async ({ outcome, ...given }) => expect(await upload(given)).toEqual(['busy', outcome, 'free']))

test.each([
  { name: 'the open sheet closes', image: false },
  { name: 'what the open gallery brings is dropped', image: true },
])('when the session ends, $name', async ({ image }) => {
  // The picker's answer stays open until the test resolves it, which happens after the component
  // is gone.
  const gallery = Promise.withResolvers()
  mockLaunch.mockReturnValue(gallery.promise)
  // Without an answer the sheet is still open at the unmount; with one the component is already
  // waiting for the picture.
  jest
    .spyOn(ActionSheetIOS, 'showActionSheetWithOptions')
    .mockImplementation((_, answer) => (image ? answer(1) : undefined))
  const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockImplementation(() => {})
  const onUpload = jest.fn()
  await renderInApp(<UploadImage onUpload={onUpload} />)
  await fireEvent.press(screen.getByTestId('openPicker'))
  // Gives the press time to get as far as the sheet or the picker before the component is removed.
  await settle()
  await screen.unmount()
  gallery.resolve({ assets: [{ uri: 'file:///100x50/photo' }] })
  await settle()
  // Only a sheet that is still open may be dismissed; one that was answered has closed already.
  expect(dismiss).toHaveBeenCalledTimes(image ? 0 : 1)
  expect(onUpload).not.toHaveBeenCalled()
})
