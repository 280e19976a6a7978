/** Lets nothing behind the window of this id take the focus. Gives the function that ends it. */
export type LockBehind = (windowId: string) => () => void

// A phone leaves the focus with the front window by itself.
export const lockBehind: LockBehind = () => () => {}
