import { createContext } from 'react'

/** The label around some choices: what a screen reader calls their group. */
export const Question = createContext<string | undefined>(undefined)
