export const locales = ['en', 'da'] as const;

export type Locale = (typeof locales)[number];

export const defaultLocale: Locale = 'en';

export function isLocale(value: unknown): value is Locale {
  return locales.some((locale) => locale === value);
}

/** The dictionary for a language code or tag: "da-DK" reads Danish, a language we don't have reads English. */
export function resolveLocale(languageTag?: string | null): Locale {
  const language = languageTag?.toLowerCase().split('-')[0];
  return isLocale(language) ? language : defaultLocale;
}
