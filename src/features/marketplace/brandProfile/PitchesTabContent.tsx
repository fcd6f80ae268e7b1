/*
 * Lists a brand's pitches as cards that open their details. The owner's tab adds a row of filters
 * above the list; the visitors' page uses the list alone, with a fixed filter.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { spacing } from '#/design/tokens';
import { ListStatus } from '../components/ListStatus';
import { MarketplaceCard } from '../components/MarketplaceCard';
import { PitchFilterRow } from '../components/PitchFilterRow';
import { mapPitchSummaryToMarketplacePitch } from '../pitches/mappers';
import { openPitchDetails } from '../pitches/openPitchDetails';
import { useBrandPitchesByProfileId } from '../pitches/queries';
import type { BrandPitchFilter } from '../pitches/records';

/** The viewer's own brand's. */
export function PitchesTabContent({ profileId }: { profileId: string | null }) {
  // Kept here and not in the page, so each return to the tab starts with the active pitches.
  const [filter, setFilter] = useState<BrandPitchFilter>('ACTIVE');
  return (
    <View style={styles.column}>
      <PitchFilterRow selected={filter} onSelect={setFilter} />
      <BrandPitchList profileId={profileId} filter={filter} isOwn />
    </View>
  );
}

interface BrandPitchListProps {
  profileId: string | null;
  filter: BrandPitchFilter;
  isOwn?: boolean;
}

export function BrandPitchList({ profileId, filter, isOwn }: BrandPitchListProps) {
  const t = useTranslation('BrandProfile.pitches');
  const router = useRouter();
  const list = useBrandPitchesByProfileId(profileId, filter);
  const pitches = list.data?.map(mapPitchSummaryToMarketplacePitch) ?? [];
  // `hasEnded` follows from the filter, not from the pitch's date: only cards under "PAST" open as
  // ended.
  return (
    <View style={styles.rows}>
      {pitches.map((pitch) => (
        <MarketplaceCard
          key={pitch.id}
          pitch={pitch}
          onPress={() => openPitchDetails(router, pitch, { isOwn, hasEnded: filter === 'PAST' })}
        />
      ))}
      {pitches.length === 0 && <ListStatus query={list} emptyText={t('noData')} />}
    </View>
  );
}

/**
 * The side padding belongs to the list and not to the column, because the visitors' page shows the
 * list without that column.
 */
const styles = StyleSheet.create({
  column: { gap: spacing.s4 },
  rows: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
});
