import { File, Paths } from 'expo-file-system'
import { safeFileName } from '@/utils/safeFileName'

export type LocalFile = { uri: string; name: string; type: string }

export type Files = {
  /** Writes into the application's documents, over a file of that name. Whoever wrote the name, it is made safe here. */
  write(name: string, type: string, base64: string): Promise<LocalFile>
}

export const files: Files = {
  async write(name, type, base64) {
    const file = new File(Paths.document, safeFileName(name))
    file.create({ overwrite: true })
    await file.write(base64, { encoding: 'base64' })
    return { uri: file.uri, name: file.name, type }
  },
}
