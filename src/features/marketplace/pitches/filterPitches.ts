import { ALL_CATEGORIES, type MarketplaceCategory } from './categories';
import type { MarketplacePitch } from './records';

/** Narrows a list, of pitches or of applications, while the server still looks for the same. */
export function filterMarketplacePitches(
  pitches: readonly MarketplacePitch[],
  searchText: string,
  category: MarketplaceCategory = ALL_CATEGORIES,
): MarketplacePitch[] {
  const sought = searchText.trim().toLowerCase();
  return pitches.filter(
    (pitch) =>
      (category === ALL_CATEGORIES || pitch.category === category) &&
      [pitch.brand, pitch.title, pitch.tag, pitch.statusLabel, pitch.updatedDate].some((text) =>
        text?.toLowerCase().includes(sought),
      ),
  );
}
