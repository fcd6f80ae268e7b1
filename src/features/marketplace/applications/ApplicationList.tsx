import { type ReactElement, type ReactNode, useState } from 'react';
import { FlatList, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { fetchNextPage } from '#/core/query/fetchNextPage';
import { useTranslation } from '#/core/texts/I18nProvider';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { Loader } from '#/design/components/Loader';
import { PillRow } from '#/design/components/PillRow';
import { spacing } from '#/design/tokens';
import { ListStatus, LoadFailure } from '../components/ListStatus';
import { ApplicationCard } from './ApplicationCard';
import { mapPitchApplicationSummaryToBrandApplication } from './mappers';
import { useInfinitePitchApplications } from './queries';
import { BRAND_APPLICATION_FILTER_ORDER, type BrandApplicationFilter } from './records';

interface ApplicationListProps {
  /** Left out, it is about all pitches of the viewer's brand. */
  pitchId?: string;
  paddingTop: number;
  paddingBottom: number;
  refreshControl?: ReactElement<RefreshControlProps>;
  /** The rest of the page, which scrolls with the list. */
  children?: ReactNode;
  /** While the page shows another part of itself, that is all there is. */
  isShown?: boolean;
}

/** What artists have sent in, by status. */
export function ApplicationList({
  pitchId,
  paddingTop,
  paddingBottom,
  refreshControl,
  children,
  isShown = true,
}: ApplicationListProps) {
  const t = useTranslation('BrandProfile.applications');
  const [filter, setFilter] = useState<BrandApplicationFilter>('all');
  if (!isShown && filter !== 'all') setFilter('all');
  const list = useInfinitePitchApplications(pitchId ?? null, filter);

  return (
    <FlatList
      data={isShown ? list.applications?.map(mapPitchApplicationSummaryToBrandApplication) : []}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      refreshControl={refreshControl}
      contentContainerStyle={[styles.list, { paddingTop, paddingBottom }]}
      ListHeaderComponent={
        <View style={styles.head}>
          {children}
          {isShown && (
            <PillRow
              label={t('filtersLabel')}
              options={BRAND_APPLICATION_FILTER_ORDER}
              selected={filter}
              labelOf={(name) => t(`filters.${name}`)}
              onSelect={setFilter}
            />
          )}
        </View>
      }
      ListEmptyComponent={
        isShown ? (
          <View style={styles.row}>
            <ListStatus query={list} emptyText={t('noData')} />
          </View>
        ) : null
      }
      ListFooterComponent={isShown ? <NextPage list={list} /> : null}
      // A page that failed waits for a press.
      onEndReached={() => isShown && !list.isFetchNextPageError && void fetchNextPage(list)}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <ApplicationCard application={item} />
          {/* The button that leads here may have stood in this place. */}
          <EarlyPressShield />
        </View>
      )}
    />
  );
}

function NextPage({ list }: { list: ReturnType<typeof useInfinitePitchApplications> }) {
  if (list.isFetchingNextPage) return <Loader size="small" />;
  if (!list.isFetchNextPageError || list.isFetching) return null;
  // What the next page follows may be gone, and with it every way on from there.
  return <LoadFailure retry={() => void list.refetch().then(() => list.fetchNextPage())} />;
}

const styles = StyleSheet.create({
  list: { gap: spacing.s3 },
  head: { gap: spacing.s4, paddingBottom: spacing.s1 },
  row: { paddingHorizontal: spacing.s4 },
});
