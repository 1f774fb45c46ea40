/** By it screen readers pronounce the page, and the browser knows whether to offer a translation. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = language;
}
