export const MimeTypes = { pdf: 'application/pdf', xls: 'application/vnd.ms-excel', csv: 'text/csv' } as const

/** The content of a file picked in the browser, as a data URL. */
export const getBase64 = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => {
      console.error("Error getting file's base64: ", reader.error)
      reject(reader.error)
    }
    reader.readAsDataURL(file)
  })

export const generateSlides = (files: File[]) =>
  files.map((file, id) => ({ url: URL.createObjectURL(file), title: file.name, id }))

export const clearBase64Header = (text: string) => text.replace(/^data:(.*,)?/s, '')

export const addBase64Header = (base64: string, kind: keyof typeof MimeTypes) =>
  `data:${MimeTypes[kind]};base64,${base64}`
