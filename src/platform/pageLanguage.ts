/** The phone's screen reader speaks the phone's language. */
export function tellLanguage(_language: string): void {}
