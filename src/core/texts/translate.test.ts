/*
 * Checks the path from a language tag to a finished sentence: choosing the dictionary, finding the
 * text with English as the second choice, inserting parameters and setting the direction. The
 * tests read real texts from the dictionaries, so changing one of those texts breaks them too.
 * Where a test names no language, it reads English.
 */
import { dictionaries } from './dictionaries';
import type { TranslationKey } from './keys';
import { resolveLocale } from './locale';
import { getTranslationFunction, translate } from './translate';

/** For keys that the types refuse. */
const translateAny = (key: string, parameters?: Record<string, string>) =>
  translate(key as TranslationKey, parameters, 'da');

// The tag is lowercased and cut at the first hyphen, then compared whole: "dansk" has no hyphen
// and isn't "da", so it falls to English, as null does.
it.each([
  ['da-DK', 'da'],
  ['DA', 'da'],
  ['en-GB', 'en'],
  ['sv-SE', 'en'],
  ['dansk', 'en'],
  [null, 'en'],
])('reads the dictionary for the language %s: %s', (languageTag, locale) => {
  expect(resolveLocale(languageTag)).toBe(locale);
});

it('shows Danish, English where Danish is missing, and the key where both are', () => {
  expect(translate('Common.save', undefined, 'da')).toBe('Gem');
  // An empty Danish dictionary makes the first lookup fail at "Common", so the second one, in
  // English, is what answers.
  jest.replaceProperty(dictionaries, 'da', {});
  expect(translate('Common.save', undefined, 'da')).toBe('Save');
  // Puts the Danish texts back, which the lookups below and in later tests rely on.
  jest.restoreAllMocks();
  // Neither dictionary has this key, so the key itself comes back and the gap can be seen on the
  // screen.
  expect(translateAny('Profile.shoeSize')).toBe('Profile.shoeSize');
});

it('takes neither a group nor an inherited field for a text', () => {
  // The path ends at a record instead of a string, which counts as not found.
  expect(translateAny('Common')).toBe('Common');
  // Every object inherits toString, and the name of that function is a string. Without the check
  // for own fields it would pass for a text.
  expect(translateAny('Common.toString.name')).toBe('Common.toString.name');
  // After "save" the search stands on a string, and a string has a length. The search stops there
  // because it goes down into objects alone.
  expect(translateAny('Common.save.length')).toBe('Common.save.length');
});

// 0 is a value, while null and undefined leave the placeholder. "$&" would mean the matched text
// in a replacement string, but a function's result is inserted literally. The text is gone through
// once, so a "{username}" inside a name isn't filled in again.
it.each([
  [{ username: 'luna' }, 'Follow luna'],
  [{ username: 0 }, 'Follow 0'],
  [{ username: 'A$&B {username}' }, 'Follow A$&B {username}'],
  [{ username: null }, 'Follow {username}'],
  [undefined, 'Follow {username}'],
])('inserts %j as it is', (parameters, text) => {
  expect(translate('Likes.accessibility.follow', parameters)).toBe(text);
});

it('takes no inherited field for a parameter', () => {
  // The unknown key serves as the text, so its placeholder is looked up in the parameters. An
  // empty object still inherits a constructor, which must not be printed.
  expect(translateAny('{constructor}', {})).toBe('{constructor}');
});

it('reads keys below a namespace, and shows a fallback for what the server added later', () => {
  // Keys are put behind the namespace, so "tabs.applications" is looked up as
  // "BrandProfile.tabs.applications". withFallback gives the raw status where a plain call would
  // show the full key.
  const t = getTranslationFunction('da', 'BrandProfile');
  const showStatus = (status: string) => t.withFallback(`statuses.${status}`, status);
  expect(t('tabs.applications')).toBe('Ansøgninger');
  expect(showStatus('confirmed')).toBe('Bekræftet');
  expect(showStatus('on hold')).toBe('on hold');
});

it('runs from the left, also when an Arabic name comes first', () => {
  // The sentence begins with the {name} placeholder, which is the condition for looking at its
  // direction. The mark is added if the filled sentence contains right-to-left letters, so "Aisha"
  // gets none. It is invisible, hence the escape in the expected text.
  const say = (name: string) => translate('Chats.thread.messageActions.artistUnsentMessage', { name });
  expect(say('Aisha')).toBe('Aisha unsent a message');
  expect(say('شيرين')).toBe('\u200eشيرين unsent a message');
});
