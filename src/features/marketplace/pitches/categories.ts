/** What a pitch is stored under. The dictionary has each one's name under "Marketplace.categories". */
export const PITCH_CATEGORY_ORDER = [
  'Music',
  'Content',
  'Brand & Marketing',
  'Events & Experiences',
  'Products & Fashion',
  'Partnerships & Sponsorships',
  'Media & Entertainment',
  'Community & Impact',
  'Other',
] as const;

export type PitchCategory = (typeof PITCH_CATEGORY_ORDER)[number];

export const ALL_CATEGORIES = 'all';

/** For choosing which pitches are shown. */
export const MARKETPLACE_CATEGORY_ORDER = [ALL_CATEGORIES, ...PITCH_CATEGORY_ORDER] as const;

export type MarketplaceCategory = (typeof MARKETPLACE_CATEGORY_ORDER)[number];

/** However a server writes it. Null when it calls it something else. */
export function findPitchCategory(text: string | null | undefined): PitchCategory | null {
  const sought = text?.toLowerCase();
  return PITCH_CATEGORY_ORDER.find((category) => category.toLowerCase() === sought) ?? null;
}
