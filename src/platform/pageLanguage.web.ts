export function setPageLanguage(tag: string) {
  document.documentElement.lang = tag
}
