import { Directory, File, Paths } from 'expo-file-system'
import { safeFileName } from '@/utils/safeFileName'
import { random } from './random'

export type LocalFile = { uri: string; name: string; type: string }

/** Whoever wrote a file's name, it is made safe here. */
export type Files = {
  /** Writes into the application's documents, over a file of that name. */
  write(name: string, type: string, base64: string): Promise<LocalFile>
  /** The content of a picked file, in base64. */
  read(uri: string): Promise<string>
  /** Writes into the cache, and never over another copy. */
  keepCopy(name: string, type: string, base64: string): Promise<LocalFile>
  /** Removes those copies, and the ones that picking and resizing have left behind. */
  removeCopies(): Promise<void>
}

const COPIES = 'copies'
const leftByLibraries = ['DocumentPicker', 'ImagePicker', 'ImageManipulator']

async function writeInto(folder: Directory, name: string, type: string, base64: string) {
  const file = new File(folder, safeFileName(name))
  file.create({ overwrite: true, intermediates: true })
  await file.write(base64, { encoding: 'base64' })
  return { uri: file.uri, name: file.name, type }
}

export const files: Files = {
  write: (...file) => writeInto(Paths.document, ...file),
  read: uri => new File(uri).base64(),
  keepCopy: (...file) => writeInto(new Directory(Paths.cache, COPIES, random.uuid()), ...file),

  async removeCopies() {
    for (const name of [COPIES, ...leftByLibraries]) {
      const folder = new Directory(Paths.cache, name)
      if (folder.exists) folder.delete()
    }
  },
}
