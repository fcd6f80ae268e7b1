import { findPitchCategory } from './categories';
import type { MarketplacePitch, OpenPitch, PitchDetail, PitchSummary } from './records';

// These two are English in both languages.
const UNPAID_LABEL = 'Unpaid';
export const DEFAULT_PITCH_TAG = 'General';

export function formatPitchPrice(
  amount: number | null | undefined,
  currency: string | null | undefined,
): string {
  if (!Number(amount)) return UNPAID_LABEL;
  return currency ? `${amount} ${currency}` : String(amount);
}

/** For a brand's own lists: the category as it was written. */
export function mapPitchSummaryToMarketplacePitch(row: PitchSummary): MarketplacePitch {
  return {
    id: row.id,
    brand: row.brandName,
    title: row.title,
    honorarium: { amount: row.honorariumAmount, currency: row.honorariumCurrency },
    endAt: row.endAt,
    category: row.category || 'Other',
    tag: row.category || DEFAULT_PITCH_TAG,
    imageUrl: row.coverImage ?? '',
    description: '',
  };
}

/** For one's library, where a pitch without a fee or a category has neither. */
export function mapSavedPitchToMarketplacePitch(row: PitchSummary): MarketplacePitch {
  const { honorarium, ...pitch } = mapPitchSummaryToMarketplacePitch(row);
  return { ...pitch, ...(Number(row.honorariumAmount) && { honorarium }), tag: row.category ?? '' };
}

/** For those who look for a category. */
export function mapServerPitchToMarketplacePitch(row: OpenPitch): MarketplacePitch {
  const category = findPitchCategory(row.category) ?? 'Other';
  return {
    ...mapPitchSummaryToMarketplacePitch(row),
    category,
    tag: row.category ? category : DEFAULT_PITCH_TAG,
  };
}

export function mapBrandPitchDetailToMarketplacePitch(
  detail: PitchDetail,
  pitchId: string,
): MarketplacePitch {
  return {
    id: pitchId,
    brand: detail.brandFullName?.trim() || detail.brandUsername,
    brandUsername: detail.brandUsername,
    title: detail.pitchTitle,
    honorarium: { amount: detail.honorariumAmount, currency: detail.honorariumCurrency },
    endAt: detail.endAt,
    category: detail.category || 'Other',
    tag: detail.category || DEFAULT_PITCH_TAG,
    imageUrl: detail.pitchCoverImage ?? '',
    brandImageUrl: detail.profileImage ?? '',
    description: detail.description ?? '',
    brandProfileId: detail.profileId || undefined,
    applicationCount: detail.applicationCount ?? 0,
    shortlistedApplicationCount: detail.shortlistedApplicationCount ?? 0,
  };
}
