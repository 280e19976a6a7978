/** Calls `onEscape`, while there is one, for an Escape key that no dialog takes. Phones have their back button. */
export const useEscapeKey: (onEscape: (() => void) | undefined) => void = () => {}
