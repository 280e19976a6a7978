import { File } from 'expo-file-system'
import type { LocalFile } from './files'

export type Viewer = {
  /** Opens the system's viewer, on Android that of another application. Done once it is open, and fails without one. */
  view(file: LocalFile): Promise<void>
}

export const viewer: Viewer = { view: ({ uri, type }) => new File(uri).preview({ mimeType: type }) }
