import { useState } from 'react';
import { useDebounce } from '#/core/search/useDebounce';
import { useSession } from '#/core/session/sessionStore';
import { useAccountKind } from '#/features/profiles/useAccountKind';
import { mapArtistApplicationToMarketplaceApplication } from '../applications/mappers';
import { useArtistApplications } from '../applications/queries';
import type { ApplicationSection } from '../applications/records';
import { useStatusName } from '../components/StatusBadge';
import { ALL_CATEGORIES, type MarketplaceCategory } from '../pitches/categories';
import { filterMarketplaceApplications, filterMarketplacePitches } from '../pitches/filterPitches';
import { mapPitchSummaryToMarketplacePitch, mapServerPitchToMarketplacePitch } from '../pitches/mappers';
import { useBrandPitchesByProfileId, useOpenPitches } from '../pitches/queries';
import type { BrandPitchFilter } from '../pitches/records';
import { useSavedPitches } from '../pitches/useSavedPitches';

export type MarketplaceSegment = 'openPitches' | 'myApplications' | 'myPitches';

/** What the tab shows, and by what it is chosen. */
export function useMarketplaceList() {
  const profileId = useSession().user?.profileId || null;
  const kind = useAccountKind();
  const nameOfStatus = useStatusName();
  const ownSegment = kind === 'brand' ? 'myPitches' : 'myApplications';
  const [showsOwn, setShowsOwn] = useState(false);
  const segment: MarketplaceSegment = showsOwn ? ownSegment : 'openPitches';
  const [category, setCategory] = useState<MarketplaceCategory>(ALL_CATEGORIES);
  const [section, setSection] = useState<ApplicationSection>('active');
  const [brandFilter, setBrandFilter] = useState<BrandPitchFilter>('ACTIVE');
  const [searchText, setSearchText] = useState('');
  const settledText = useDebounce(searchText);

  const open = useOpenPitches(
    profileId,
    category === ALL_CATEGORIES ? null : category,
    showsOwn ? '' : settledText,
  );
  const applications = useArtistApplications(kind === 'brand' ? null : profileId, section);
  const own = useBrandPitchesByProfileId(segment === 'myPitches' ? profileId : null, brandFilter);
  const saved = useSavedPitches(
    (id) => open.data?.find((pitch) => pitch.id === id)?.isBookmarked === true,
    open.data?.[0]?.knownAt ?? 0,
  );

  const lists = {
    openPitches: {
      query: open,
      pitches: filterMarketplacePitches(
        (open.data ?? []).map(mapServerPitchToMarketplacePitch),
        searchText,
        category,
      ),
    },
    myApplications: {
      query: applications,
      pitches: filterMarketplaceApplications(
        (applications.data ?? []).map(mapArtistApplicationToMarketplaceApplication),
        searchText,
        nameOfStatus,
      ),
    },
    myPitches: {
      query: own,
      pitches: filterMarketplacePitches((own.data ?? []).map(mapPitchSummaryToMarketplacePitch), searchText),
    },
  };

  return {
    ...lists[segment],
    isBrand: kind === 'brand',
    /** Only artists save pitches. */
    saved: kind === 'artist' && segment === 'openPitches' ? saved : null,
    segment,
    segments: ['openPitches', ownSegment] as const,
    setSegment: (chosen: MarketplaceSegment) => setShowsOwn(chosen !== 'openPitches'),
    category,
    setCategory,
    section,
    setSection,
    brandFilter,
    setBrandFilter,
    searchText,
    setSearchText,
  };
}
