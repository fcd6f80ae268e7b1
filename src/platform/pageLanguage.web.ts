/** Screen readers choose their voice by it, and browsers how words are broken. */
export function tellLanguage(language: string): void {
  document.documentElement.lang = language;
}
