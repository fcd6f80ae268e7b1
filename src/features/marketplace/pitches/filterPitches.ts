import { formatDeadlineDate } from '#/core/dates/deadlines';
import { comparable } from '#/core/search/findByText';
import { ALL_CATEGORIES, type MarketplaceCategory } from './categories';
import type { MarketplaceApplication, MarketplacePitch } from './records';

const isIn = (searchText: string, texts: readonly string[]) =>
  texts.some((text) => comparable(text).includes(comparable(searchText.trim())));

/** Narrows a list while the server still looks for the same. */
export function filterMarketplacePitches(
  pitches: readonly MarketplacePitch[],
  searchText: string,
  category: MarketplaceCategory = ALL_CATEGORIES,
): MarketplacePitch[] {
  return pitches.filter(
    ({ brand, title, tag, ...pitch }) =>
      (category === ALL_CATEGORIES || pitch.category === category) && isIn(searchText, [brand, title, tag]),
  );
}

/** By all that their cards say, the date too. */
export function filterMarketplaceApplications(
  applications: readonly MarketplaceApplication[],
  searchText: string,
  nameOf: (status: string) => string,
): MarketplaceApplication[] {
  return applications.filter(({ brand, title, status, updatedAt }) =>
    isIn(searchText, [brand, title, nameOf(status), formatDeadlineDate(updatedAt, '')]),
  );
}
