type Window = {
  id: string
  /** It is drawn, also while it slides out. */
  open: boolean
  leaving: boolean
}

/** Keeps the focus in a window that is open, and gives it back to where it came from as soon as the window leaves. */
export type UseWindowFocus = (window: Window) => void

// A phone does so by itself.
export const useWindowFocus: UseWindowFocus = () => {}
