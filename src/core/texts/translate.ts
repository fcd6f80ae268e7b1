import { dictionaries, type TextTree } from './dictionaries';
import { fromTheLeft } from './fromTheLeft';
import type { Namespace, OpenTranslationKey, TranslationKey } from './keys';
import { defaultLocale, type Locale } from './locale';

const PLACEHOLDER = /\{(\w+)\}/g;

export type TextParameters = Readonly<Record<string, string | number | boolean | null | undefined>>;

export interface TranslationFunction<N extends Namespace | '' = ''> {
  (key: TranslationKey<N>, parameters?: TextParameters): string;
  /** For a key that ends in a value from the server, which may be one that this version has no text for. */
  withFallback(key: OpenTranslationKey<N>, fallback: string, parameters?: TextParameters): string;
}

function findIn(dictionary: TextTree, key: string): string | null {
  let node: string | TextTree | undefined = dictionary;
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || !Object.hasOwn(node, name)) {
      return null;
    }
    node = node[name];
  }
  return typeof node === 'string' ? node : null;
}

function findText(key: string, locale: Locale): string | null {
  return findIn(dictionaries[locale], key) ?? findIn(dictionaries[defaultLocale], key);
}

/** A placeholder without a value stays as it is written. */
function insertParameters(text: string, parameters: TextParameters = {}): string {
  const whole = text.replace(PLACEHOLDER, (placeholder, name: string) =>
    Object.hasOwn(parameters, name) ? String(parameters[name] ?? placeholder) : placeholder,
  );
  return text.startsWith('{') ? fromTheLeft(whole) : whole;
}

/** A text that the language lacks is English; a key that has no text at all is shown as it is. */
export function translate(
  key: TranslationKey,
  parameters?: TextParameters,
  locale: Locale = defaultLocale,
): string {
  return insertParameters(findText(key, locale) ?? key, parameters);
}

/** Takes any key: the types of `getTranslationFunction` check them. */
interface UncheckedTranslationFunction {
  (key: string, parameters?: TextParameters): string;
  withFallback(key: string, fallback: string, parameters?: TextParameters): string;
}

const translationFunctions = new Map<string, UncheckedTranslationFunction>();

function createTranslationFunction(locale: Locale, namespace: string): UncheckedTranslationFunction {
  const fullKey = (key: string) => (namespace === '' ? key : `${namespace}.${key}`);
  return Object.assign(
    (key: string, parameters?: TextParameters) =>
      translate(fullKey(key) as TranslationKey, parameters, locale),
    {
      withFallback: (key: string, fallback: string, parameters?: TextParameters) => {
        const text = findText(fullKey(key), locale);
        return text === null ? fallback : insertParameters(text, parameters);
      },
    },
  );
}

/** The same function for the same language and namespace, so effects may depend on it. */
export function getTranslationFunction<N extends Namespace | ''>(
  locale: Locale,
  namespace: N,
): TranslationFunction<N> {
  const id = `${locale}:${namespace}`;
  const translationFunction = translationFunctions.get(id) ?? createTranslationFunction(locale, namespace);
  translationFunctions.set(id, translationFunction);
  return translationFunction;
}
