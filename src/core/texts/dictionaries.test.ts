/*
 * Checks the Danish and English dictionaries against each other. Both trees are flattened once
 * into maps from full key to text, which the tests then only read. One test compares keys and
 * placeholders, the other looks for blank texts.
 */
import { dictionaries, listTexts } from './dictionaries';

/**
 * Nested names are joined with dots, so Donation with its title "Donate" becomes the entry
 * "Donation.title" with the text "Donate".
 */
const english = new Map(listTexts(dictionaries.en));
const danish = new Map(listTexts(dictionaries.da));

/**
 * Accepts undefined because a Danish key may have no English text to look up; the result is then
 * an empty list, as for a text without placeholders.
 */
function placeholders(text: string | undefined) {
  // Sorting lets the languages order their placeholders differently: "min. {minimum}dkk / maks.
  // {maximum}dkk" gives ["{maximum}", "{minimum}"]. Repeats are kept, so using a placeholder twice
  // in only one language counts as a difference. match returns null when nothing is found, hence
  // the fallback.
  return text?.match(/\{\w+\}/g)?.sort() ?? [];
}

// The check runs from Danish to English only: an English key without a Danish counterpart does not
// fail here.
it('has no Danish text without an English one, and the same placeholders in both', () => {
  const danishPlaceholders = [...danish].map(([key, text]) => [key, placeholders(text)]);
  // Walks the Danish keys, not the English ones, so both lists have the same keys in the same
  // order and differ only where placeholders do.
  const englishPlaceholders = [...danish.keys()].map((key) => [key, placeholders(english.get(key))]);
  // Comes first because a missing English text without Danish placeholders would pass the
  // comparison below, both sides being empty lists. Filtering also makes a failure list the
  // offending keys.
  expect([...danish.keys()].filter((key) => !english.has(key))).toEqual([]);
  expect(danishPlaceholders).toEqual(englishPlaceholders);
});

// Empty sections such as Auth pass, since they flatten to no entries at all.
it('has no empty text', () => {
  // Trimming makes a text of spaces or line breaks count as empty. A failure shows the key and
  // text but not which language they came from.
  expect([...english, ...danish].filter(([, text]) => text.trim() === '')).toEqual([]);
});
