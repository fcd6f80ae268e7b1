import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { tellLanguage } from '#/platform/pageLanguage';
import { getDeviceLocale } from './deviceLocale';
import type { Namespace } from './keys';
import { defaultLocale, type Locale } from './locale';
import { getTranslationFunction, type TranslationFunction } from './translate';

interface I18n {
  locale: Locale;
  setLocale: (locale: Locale) => void;
}

const I18nContext = createContext<I18n>({ locale: defaultLocale, setLocale: () => {} });

/** The language follows the device and is chosen once, when the app starts. */
export function I18nProvider({ children, initialLocale }: { children: ReactNode; initialLocale?: Locale }) {
  const [locale, setLocale] = useState(() => initialLocale ?? getDeviceLocale());
  useEffect(() => tellLanguage(locale), [locale]);
  return <I18nContext value={{ locale, setLocale }}>{children}</I18nContext>;
}

export function useI18n(): I18n {
  return useContext(I18nContext);
}

/**
 * The texts of a namespace: `const t = useTranslation('Chats.thread')`, then `t('send')`.
 * Without a namespace, `t` takes full keys.
 */
export function useTranslation<N extends Namespace | '' = ''>(namespace?: N): TranslationFunction<N> {
  const { locale } = useI18n();
  return getTranslationFunction(locale, namespace ?? ('' as N));
}
