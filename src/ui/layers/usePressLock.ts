export type UsePressLock = (locked: boolean) => void

// On a phone a cover takes every touch, and the `FrontLayer` what comes without one.
export const usePressLock: UsePressLock = () => {}
