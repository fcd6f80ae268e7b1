import { FlashList } from '@shopify/flash-list';
import { BlurTargetView } from 'expo-blur';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Button } from '#/design/components/Button';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { TabStrip } from '#/design/components/TabStrip';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { useEventsByProfileId } from '#/features/catalogue/events/queries';
import { CompetitionDetailsModal } from '#/features/competitions/details/CompetitionDetailsModal';
import { mapCompetitionListItemToUI } from '#/features/competitions/mappers';
import { useCompetitionsByProfileId } from '#/features/competitions/queries';
import type { CompetitionSummary } from '#/features/competitions/records';
import { artistProfileLibraryItems } from '#/features/ownProfile/library/libraryItems';
import { ProfileLibrary } from '#/features/ownProfile/library/ProfileLibrary';
import { SubscribeInBrowserModal } from '#/features/payments/subscriptions/components/SubscribeInBrowserModal';
import { isOwnFeedAuthor } from '#/features/payments/subscriptions/premiumLock';
import { UNKNOWN_COUNT } from '#/features/profiles/components/ProfileCount';
import { type ArtistProfileView, countArtistUploads } from './artistProfileView';
import { CoverHeader, useCoverHeight } from './components/CoverHeader';
import { CoverTopBar } from './components/CoverTopBar';
import { OwnerActionsRow, type VisitorActions, VisitorActionsRow } from './components/ProfileActions';
import { ProfileInfo } from './components/ProfileInfo';
import { ProfileStats } from './components/ProfileStats';

import { ProfileTabPlaceholder } from './components/ProfileTabPlaceholder';
import { ProfileTabRow } from './components/ProfileTabRow';
import { type LoadState, loadStateOf } from './loadState';
import { type ArtistProfileTab, OWNER_ARTIST_PROFILE_TABS, PUBLIC_ARTIST_PROFILE_TABS } from './profileTabs';
import { getTabRows } from './tabRows';
import { useArtistProfileTab } from './useArtistProfileTab';

/** How the parts of the view are doing. Those that aren't named are there. */
export type ArtistProfileStates = Partial<
  Record<'profile' | 'posts' | 'songs' | 'albums' | 'videos', LoadState>
>;

interface ArtistProfileProps extends VisitorActions {
  profile: ArtistProfileView;
  states?: ArtistProfileStates;
  /** The page as its artist sees it: without locks, with the library, and with ways to change it. */
  isOwnProfile?: boolean;
  isFollowing?: boolean;
  isSubscribed?: boolean;
  /** What was subscribed to can stay open for a while after its end. */
  hasAccess?: boolean;
  /** Covered by what floats over the page's end. */
  bottomInset?: number;
  /** Buttons without a handler are left out, or do nothing. */
  onBack?: () => void;
  onOptions?: () => void;
  onFollowersPress?: () => void;
  onSubscribersPress?: () => void;
  onEditProfile?: () => void;
  onShareProfile?: () => void;
  onSwitchAccount?: () => void;
  onSettings?: () => void;
  /** What the artist can publish, and what happens when it is chosen. */
  onCreate?: (type: PostType) => void;
}

/** An artist's page: for visitors, for the artist, and as a sample in the tour, where nothing has a handler. */
export function ArtistProfile({
  profile,
  states = {},
  isOwnProfile = false,
  isFollowing = false,
  isSubscribed = false,
  hasAccess = isSubscribed,
  bottomInset = spacing.s8,
  onCreate,
  ...on
}: ArtistProfileProps) {
  const { theme, isDark } = useTheme();
  const { colors } = theme;
  const coverHeight = useCoverHeight();
  const { top } = useSafeAreaInsets();
  const [isCoverPast, setIsCoverPast] = useState(false);
  const content = useRef<View>(null);
  const [isAsking, setIsAsking] = useState(false);
  const [competition, setCompetition] = useState<CompetitionSummary | null>(null);
  const [isCreateMenuOpen, setIsCreateMenuOpen] = useState(false);
  const tTab = useTranslation('Feed.artistProfile.tabs');
  const toggleCreateMenu = () => setIsCreateMenuOpen((isOpen) => !isOpen);

  // Nobody follows or pays themselves, nor must they to see what another of their profiles has published.
  const { user } = useSession();
  const isOwn = isOwnProfile || isOwnFeedAuthor(profile, user);

  const profileId = profile.profileId ?? null;
  const [tab, setTab] = useArtistProfileTab(isOwnProfile ? profileId : null);
  const events = useEventsByProfileId(profileId);
  const competitions = useCompetitionsByProfileId(profileId);
  const lists = { ...profile, events: events.data ?? [], competitions: competitions.data ?? [] };
  const listStates: Partial<Record<ArtistProfileTab | 'profile', LoadState>> = {
    ...states,
    events: profileId ? loadStateOf(events) : states.profile,
    competitions: profileId ? loadStateOf(competitions) : states.profile,
  };
  const isCounted = Object.values(listStates).every((state) => !state?.isLoading && !state?.isError);

  const ground = { backgroundColor: colors.background };
  const header = (
    <>
      <View style={{ height: coverHeight }} />
      <View style={[styles.page, ground]}>
        <View style={[styles.about, isOwnProfile && styles.ownAbout]}>
          <ProfileInfo {...profile} compact={isOwnProfile} />
          <ProfileStats
            {...profile}
            uploadsCount={isCounted ? String(countArtistUploads(lists)) : UNKNOWN_COUNT}
            onFollowersPress={on.onFollowersPress}
            onSubscribersPress={on.onSubscribersPress}
          />
          {states.profile?.isError && <ProfileFailure retry={states.profile.retry} />}
          {isOwnProfile && <OwnerActionsRow {...on} />}
          {!isOwn && <VisitorActionsRow {...on} isFollowing={isFollowing} isSubscribed={isSubscribed} />}
        </View>
        <TabStrip
          tabs={isOwnProfile ? OWNER_ARTIST_PROFILE_TABS : PUBLIC_ARTIST_PROFILE_TABS}
          activeTab={tab}
          labelOf={tTab}
          onTabChange={setTab}
        />
      </View>
    </>
  );

  return (
    <View style={[styles.screen, ground]}>
      <ScreenStatusBar barStyle={isCoverPast && !isDark ? 'dark-content' : 'light-content'} />
      <BlurTargetView ref={content} style={styles.screen}>
        <CoverHeader {...profile} />
        <FlashList
          data={tab === 'library' ? [] : getTabRows(tab, lists)}
          keyExtractor={({ key }) => key}
          getItemType={({ kind }) => kind}
          // Another tab's rows are no reason to scroll.
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={({ item }) => (
            <View style={ground}>
              <ProfileTabRow
                row={item}
                profile={profile}
                isLocking={!isOwn && !hasAccess}
                onLockedPress={() => setIsAsking(true)}
                onCompetitionPress={setCompetition}
              />
            </View>
          )}
          ListHeaderComponent={header}
          ListEmptyComponent={
            <View style={ground}>
              {tab === 'library' ? (
                <View style={styles.library}>
                  <ProfileLibrary embedded showTitle={false} items={artistProfileLibraryItems} />
                </View>
              ) : (
                <ProfileTabPlaceholder
                  tab={tab}
                  state={listStates[tab] ?? THERE}
                  isOwnProfile={isOwnProfile}
                  onStartPosting={onCreate && toggleCreateMenu}
                />
              )}
            </View>
          }
          // No padding: the cover would show through it.
          ListFooterComponent={<View style={[ground, { height: bottomInset }]} />}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsCoverPast(nativeEvent.contentOffset.y > coverHeight - top / 2)}
          showsVerticalScrollIndicator={false}
          refreshControl={<AppRefreshControl onRefresh={() => queryClient.invalidateQueries()} />}
        />
      </BlurTargetView>

      {isCreateMenuOpen && <Pressable onPress={toggleCreateMenu} style={StyleSheet.absoluteFill} />}
      <CoverTopBar
        {...on}
        onCreate={onCreate}
        isCreateMenuOpen={isCreateMenuOpen}
        onToggleCreateMenu={toggleCreateMenu}
        blurTarget={content}
      />
      <CompetitionDetailsModal
        competition={competition && mapCompetitionListItemToUI(competition, profile.avatar)}
        artistName={profile.name}
        onClose={() => setCompetition(null)}
      />
      <SubscribeInBrowserModal
        unlockFirst
        visible={isAsking}
        onSubscribe={on.onSubscribe}
        onClose={() => setIsAsking(false)}
      />
    </View>
  );
}

const THERE: LoadState = { isLoading: false, isError: false, retry: () => {} };

function ProfileFailure({ retry }: { retry: () => void }) {
  const t = useTranslation('');
  return (
    <View style={styles.failure}>
      <Text style={styles.failureText}>{t('Profile.errorLoad')}</Text>
      <Button title={t('Feed.loadError.retry')} variant="outline" size="sm" onPress={retry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { borderTopLeftRadius: radius.r7, borderTopRightRadius: radius.r7, paddingTop: spacing.s6 },
  about: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
  ownAbout: { gap: spacing.s3 },
  failure: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  failureText: { flex: 1 },
  library: { paddingHorizontal: spacing.s4 },
});
