/*
 * Builds the owner's page around a single scrolling list. `ApplicationList` is the scroller for
 * all three tabs: the head, the tab strip and the content of the other two are its children, and
 * its own applications show only on their tab. The chosen tab is state here, changed by the strip,
 * by "view all" on the dashboard and by submitting a new pitch. The sheet for new pitches lies
 * beside the list, not in it, so it doesn't scroll along.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { TabStrip } from '#/design/components/TabStrip';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ProfileHeader } from '#/features/ownProfile/components/ProfileHeader';
import { ProfileStats } from '#/features/ownProfile/components/ProfileStats';
import { ProfilePending } from '#/features/ownProfile/ProfilePending';
import { useFanProfileStats, useProfile } from '#/features/profiles/queries';
import { useMyLibraryCounts } from '#/features/reactions/saves/queries';
import { ApplicationList } from '../applications/ApplicationList';
import { NewPitchBottomSheet } from '../pitchForm/PitchSheets';
import { refreshMarketplace } from '../refreshMarketplace';
import { BrandInfoCard } from './BrandInfoCard';
import { brandInfoOf } from './brandInfo';
import { DashboardTabContent } from './DashboardTabContent';
import { PitchesTabContent } from './PitchesTabContent';

/**
 * The order is that of the strip. The names are also the keys of the texts under `tabs` and the
 * values that the route's `activeTab` is checked against, so renaming one changes all three.
 */
export const BRAND_PROFILE_TABS = ['dashboard', 'pitches', 'applications'] as const;

export type BrandProfileTab = (typeof BRAND_PROFILE_TABS)[number];

interface OwnerBrandProfileProps {
  /**
   * Read at the first render only: a later change doesn't move an open page to another tab.
   */
  initialTab?: BrandProfileTab;
  /** Narrows the applications to one pitch. */
  pitchId?: string;
  /** The room that floats over the end of the page. */
  bottomInset: number;
  onBack?: () => void;
}

/** The page of the viewer's own brand. */
export function OwnerBrandProfile({
  initialTab = 'dashboard',
  pitchId,
  bottomInset,
  onBack,
}: OwnerBrandProfileProps) {
  const t = useTranslation('BrandProfile');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  const { top } = useSafeAreaInsets();
  // Undefined becomes null, which is how the tabs are told that there is no profile.
  const profileId = useSession().user?.profileId || null;
  const profile = useProfile();
  const stats = useFanProfileStats();
  const library = useMyLibraryCounts();
  const [tab, setTab] = useState(initialTab);
  const [isCreating, setIsCreating] = useState(false);

  // Pulling down reloads the head and the marketplace together, whichever tab is open. The promise
  // lasts until the slowest of them is done.
  const refresh = () =>
    Promise.all([profile.refetch(), stats.refetch(), library.refetch(), refreshMarketplace()]);

  // The saved count prefers the library's own total and takes the profile's figure only while that
  // total is missing. A total of 0 counts as known and is shown. Tabs that aren't chosen are not
  // mounted, so the pitches lose their filter when one leaves them.
  return (
    <View style={[styles.screen, { backgroundColor: page }]}>
      <ApplicationList
        isShown={tab === 'applications'}
        pitchId={pitchId}
        paddingTop={top + spacing.s4}
        paddingBottom={bottomInset + spacing.s7}
        refreshControl={<AppRefreshControl onRefresh={refresh} />}
      >
        <View style={styles.head}>
          <ProfileHeader
            title={t('title')}
            onBack={onBack}
            onCreate={() => setIsCreating(true)}
            onSettings={() => router.push(ROUTES.SETTINGS)}
          />
          {profile.data ? (
            <BrandInfoCard info={brandInfoOf(profile.data)} onEdit={() => router.push(ROUTES.EDIT_PROFILE)} />
          ) : (
            <ProfilePending profile={profile} />
          )}
          <ProfileStats
            followingCount={stats.data?.followingCount}
            subscriptionsCount={stats.data?.subscriptionsCount}
            savedCount={library.data?.total ?? stats.data?.savedContentCount}
          />
        </View>
        <TabStrip
          isFilled
          tabs={BRAND_PROFILE_TABS}
          activeTab={tab}
          labelOf={(name) => t(`tabs.${name}`)}
          onTabChange={setTab}
        />
        {tab === 'dashboard' && (
          <DashboardTabContent profileId={profileId} onViewAllApplications={() => setTab('applications')} />
        )}
        {tab === 'pitches' && <PitchesTabContent profileId={profileId} />}
      </ApplicationList>
      <NewPitchBottomSheet
        isOpen={isCreating}
        onClose={() => setIsCreating(false)}
        onSubmit={() => setTab('pitches')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { gap: spacing.s4, paddingHorizontal: spacing.s4 },
});
