import { formatDeadlineDate } from '#/core/dates/deadlines';
import { DEFAULT_PITCH_TAG } from '../pitches/mappers';
import type { MarketplaceApplication, MarketplacePitch } from '../pitches/records';
import type { ArtistApplication, BrandApplication, PitchApplicationSummary } from './records';

/** `index` is the row's place in the whole list: it tells rows without an id apart. */
export function mapPitchApplicationSummaryToBrandApplication(
  row: PitchApplicationSummary,
  index = 0,
): BrandApplication {
  return {
    id: row.id || `${row.pitchName}-${row.artistName}-${row.submittedAt ?? index}`,
    artistName: row.artistName,
    artistAvatar: row.artistProfileImage ?? '',
    pitchTitle: row.pitchName,
    status: row.status,
    appliedDate: formatDeadlineDate(row.submittedAt, ''),
  };
}

/** For the same cards as pitches. */
export function mapArtistApplicationToMarketplaceApplication({
  id,
  pitchId,
  brandFullName: brand,
  pitchTitle: title,
  endAt,
  coverImage,
  status,
  updatedAt,
}: ArtistApplication): MarketplaceApplication {
  return { id, pitchId, brand, title, endAt, imageUrl: coverImage ?? '', status, updatedAt };
}

/** All that it tells of the pitch. */
export function mapArtistApplicationToMarketplacePitch(application: ArtistApplication): MarketplacePitch {
  return {
    id: application.pitchId,
    brand: application.brandFullName,
    title: application.pitchTitle,
    endAt: application.endAt,
    category: 'Other',
    tag: DEFAULT_PITCH_TAG,
    imageUrl: application.coverImage ?? '',
    description: '',
  };
}
