/*
 * Fills the first tab of the owner's page with three counts, the latest few applications and the
 * library of saved things. The counts and the applications come from separate queries, so either
 * can fail or load while the other is shown. The parent owns the tabs, so "view all" only calls
 * back to it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { brandProfileLibraryItems } from '#/features/ownProfile/library/libraryItems';
import { ProfileLibrary } from '#/features/ownProfile/library/ProfileLibrary';
import { ProfileCountRow } from '#/features/profiles/components/ProfileCountRow';
import { ApplicationCard } from '../applications/ApplicationCard';
import { mapPitchApplicationSummaryToBrandApplication } from '../applications/mappers';
import { useInfinitePitchApplications } from '../applications/queries';
import { ListStatus, LoadFailure } from '../components/ListStatus';
import { useBrandPitchStats } from '../pitches/queries';

interface DashboardTabContentProps {
  profileId: string | null;
  onViewAllApplications: () => void;
}

const RECENT_APPLICATIONS_LIMIT = 3;

/** How a brand's pitches are doing, and what it has saved. */
export function DashboardTabContent({ profileId, onViewAllApplications }: DashboardTabContentProps) {
  const t = useTranslation('BrandProfile');
  const stats = useBrandPitchStats(profileId);
  // Null stands for all of the brand's pitches. A whole page of 10 is asked for though 3 are
  // shown; a list with the same pitch and filter shares it from the cache.
  const list = useInfinitePitchApplications(null, 'all');
  // Empty while loading and after a failure, too. `ListStatus` therefore gets the query itself and
  // not just the text for an empty list.
  const recent = list.applications?.slice(0, RECENT_APPLICATIONS_LIMIT) ?? [];

  // The failure takes the place of the counts only when there are none to show and no request is
  // running. Counts from before outlast a failed reload, and a retry brings the row back at once,
  // with its counts still undefined.
  return (
    <View style={styles.column}>
      <Text variant="h5" role="heading">
        {t('overview.title')}
      </Text>
      {stats.isError && !stats.data && !stats.isFetching ? (
        <LoadFailure retry={() => void stats.refetch()} />
      ) : (
        <ProfileCountRow
          counts={[
            { label: t('overview.activePitches'), count: stats.data?.totalActivePitches },
            { label: t('overview.applications'), count: stats.data?.totalApplications },
            { label: t('overview.shortlisted'), count: stats.data?.totalShortlisted },
          ]}
        />
      )}
      <View style={styles.heading}>
        <Text variant="h5" role="heading" style={styles.fill}>
          {t('recentApplications.title')}
        </Text>
        <Button
          size="sm"
          variant="ghost"
          title={t('recentApplications.viewAll')}
          onPress={onViewAllApplications}
          style={styles.viewAll}
        />
      </View>
      {recent.map((row, index) => {
        // The cut starts at the list's first row, so `index` is also the place in the whole list,
        // as the mapper needs. A row without id and date at index 2 gets an id like
        // "Pitch-Artist-2".
        const application = mapPitchApplicationSummaryToBrandApplication(row, index);
        return <ApplicationCard key={application.id} application={application} />;
      })}
      {recent.length === 0 && <ListStatus query={list} emptyText={t('recentApplications.noData')} />}
      <ProfileLibrary profileId={profileId} items={brandProfileLibraryItems} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  // The text ends where the cards do: the room around it is seen only during a press.
  viewAll: { marginRight: -spacing.s4 },
});
