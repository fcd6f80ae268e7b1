import { getLocales } from 'expo-localization';
import { type Locale, resolveLocale } from './locale';

/** The phone's language, where the app speaks it. */
export function getDeviceLocale(): Locale {
  const [preferred] = getLocales();
  return resolveLocale(preferred?.languageCode ?? preferred?.languageTag);
}
