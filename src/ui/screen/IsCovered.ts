import { createContext } from 'react'

/** Whether a `Preloader` still covers the screen. A field can't take the focus until it no longer does. */
export const IsCovered = createContext(false)
