export type UseKeyLock = (locked: boolean) => void

// On a phone, covering a button is enough.
export const useKeyLock: UseKeyLock = () => {}
