import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import { safeFileName } from '@/utils/safeFileName'
import { debugLog } from './debugLog'
import { random } from './random'

export type LocalFile = { uri: string; name: string; type: string }

/** Whoever wrote a file's name, it is made safe here. All lies in the cache, and so in no backup. */
export type Files = {
  /** Writes a document to be shared or viewed, and never over another: a mail may still be attaching that one. */
  write(name: string, type: string, base64: string): Promise<LocalFile>
  /** The content of a picked file, in base64. */
  read(uri: string): Promise<string>
  /** Removes the system's own copy of a picked file, once that is read. */
  removePicked(uri: string): void
  /** Keeps what the customer attaches. */
  keepCopy(name: string, type: string, base64: string): Promise<LocalFile>
  /** Removes those copies, and the ones that picking and resizing have left behind. */
  removeCopies(): void
  /** Removes the copies and the documents. */
  removeAll(): void
}

const DOCUMENTS = 'documents'
const COPIES = 'copies'
const leftByLibraries = ['ImagePicker', 'ImageManipulator']

async function writeInto(folder: string, name: string, type: string, base64: string) {
  const file = new File(Paths.cache, folder, random.uuid(), safeFileName(name))
  file.create({ intermediates: true })
  await file.write(base64, { encoding: 'base64' })
  return { uri: file.uri, name: file.name, type }
}

function remove(entry: File | Directory) {
  try {
    if (entry.exists) entry.delete()
  } catch (error) {
    debugLog(`${entry.uri} could not be removed`, error)
  }
}

const removeFolders = (...names: string[]) => {
  for (const name of names) remove(new Directory(Paths.cache, name))
}

export const files: Files = {
  write: (...file) => writeInto(DOCUMENTS, ...file),
  read: uri => new File(uri).base64(),
  // Android hands out the customer's original.
  removePicked: uri => Platform.OS === 'ios' && remove(new File(uri)),
  keepCopy: (...file) => writeInto(COPIES, ...file),
  removeCopies: () => removeFolders(COPIES, ...leftByLibraries),
  removeAll: () => removeFolders(DOCUMENTS, COPIES, ...leftByLibraries),
}
