import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { PillRow } from '#/design/components/PillRow';
import { spacing } from '#/design/tokens';
import { ListStatus, LoadFailure } from '../components/ListStatus';
import { ApplicationCard } from './ApplicationCard';
import { mapPitchApplicationSummaryToBrandApplication } from './mappers';
import { useInfinitePitchApplications } from './queries';
import { BRAND_APPLICATION_FILTER_ORDER, type BrandApplicationFilter } from './records';

interface ApplicationsTabContentProps {
  /** Left out, it is about all pitches of the viewer's brand. */
  pitchId?: string;
  onSelectApplication: (applicationId: string) => void;
  /** Of the view that scrolls this: when its end was near last, or 0. See `useScrollNearBottom`. */
  scrollNearBottom: number;
}

/** What artists have sent in, by status. It is as long as its rows: the page around it scrolls. */
export function ApplicationsTabContent({
  pitchId,
  onSelectApplication,
  scrollNearBottom,
}: ApplicationsTabContentProps) {
  const t = useTranslation('BrandProfile.applications');
  const [filter, setFilter] = useState<BrandApplicationFilter>('all');
  const list = useInfinitePitchApplications(pitchId ?? null, filter);
  const { applications = [], hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = list;

  // One page for each time that the end comes near, from the opening of this list on. One that failed waits for a press.
  const answered = useRef(scrollNearBottom);
  const canGoOn = hasNextPage && !isFetching && !isFetchNextPageError;
  useEffect(() => {
    if (!canGoOn || scrollNearBottom === answered.current) return;
    answered.current = scrollNearBottom;
    void fetchNextPage();
  }, [canGoOn, scrollNearBottom, fetchNextPage]);

  // What the next page follows may be gone, and with it every way on from there.
  const beginAnew = () => void list.refetch().then(() => fetchNextPage());

  return (
    <View style={styles.column}>
      <PillRow
        label={t('filtersLabel')}
        options={BRAND_APPLICATION_FILTER_ORDER}
        selected={filter}
        labelOf={(name) => t(`filters.${name}`)}
        onSelect={setFilter}
      />
      <View style={styles.rows}>
        {applications.map((row, index) => {
          const application = mapPitchApplicationSummaryToBrandApplication(row, index);
          return (
            <ApplicationCard
              key={application.id}
              application={application}
              onPress={() => onSelectApplication(application.id)}
            />
          );
        })}
        {applications.length === 0 && <ListStatus query={list} emptyText={t('noData')} />}
        {list.isFetchingNextPage && <Loader size="small" />}
        {isFetchNextPageError && !isFetching && <LoadFailure retry={beginAnew} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s4 },
  rows: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
});
