/** Tells a browser's screen reader how to pronounce the page. A phone's goes by the phone's own language. */
export const setPageLanguage: (tag: string) => void = () => {}
