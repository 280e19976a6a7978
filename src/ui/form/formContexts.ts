import { createContext, type RefCallback } from 'react'
import type { ViewInstance } from 'react-native'
import { carried } from '@/utils/carriedContexts'

/** Of the form around. Unlike Formik's context, it stays as it is while the customer types. */
export const Submission = carried(
  createContext({
    submit: () => {},
    isSubmitting: false,
    /** A field is still at work on its value. */
    isHeld: false,
    /** Keeps the form from being submitted until the function that it gives is called. */
    hold: () => () => {},
    /** How many attempts have come to their end, valid or not. */
    ended: 0,
  }),
)

/** The names of the form's entries that stand in a closed section, and so are not validated. */
export const HiddenEntries = carried(createContext<Set<string> | undefined>(undefined))

/** The optional section around a field, with the names of its fields. */
export const Section = carried(createContext<{ isOpen: boolean; names: Set<string> } | undefined>(undefined))

/** Makes an error line known to the page around it. */
export const ShownErrors = carried(createContext<RefCallback<ViewInstance> | undefined>(undefined))

/** Scrolls the page around back to its top. */
export const ScrollToTop = carried(createContext(() => {}))
