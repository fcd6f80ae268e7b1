/*
 * Shows an artist's page in one of two forms, the owner's or a visitor's, depending on what
 * `useFeedArtistProfile` finds out about the artist that was opened. The visitor's form adds what
 * can lie on top of the page: a question to subscribe before messaging, a menu, and a form to
 * report the artist. `ErrorBoundary` takes over if rendering throws.
 */
import { type ErrorBoundaryProps, useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { SubscribeToUnlockModal } from '#/features/payments/subscriptions/components/SubscribeToUnlockModal';
import { isOwnFeedAuthor } from '#/features/payments/subscriptions/premiumLock';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { ReportBottomSheet } from '#/features/reactions/reports/ReportBottomSheet';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { ArtistProfile } from '../ArtistProfile';
import { OwnerArtistProfile } from '../OwnerArtistProfile';
import { useFeedArtistProfile } from '../useFeedArtistProfile';
import { useOpenedArtist } from '../useOpenedArtist';
import { shareProfile, usePageActions } from '../usePageActions';
import { useVisitorActions } from '../useVisitorActions';

/** Any artist's page, also one's own. */
export function ArtistProfileScreen() {
  const router = useRouter();
  const { activeTab } = useLocalSearchParams();
  const page = useFeedArtistProfile(useOpenedArtist());
  // The param is matched against the known tabs, so a route with an unknown value passes undefined
  // rather than a tab that doesn't exist.
  return (
    <ScreenWithTabBar activeTab={Object.values(BOTTOM_TABS).find((tab) => tab === getRouteParam(activeTab))}>
      {page.isOwnProfile ? (
        <OwnerArtistProfile onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
      ) : (
        <VisitedPage {...page} />
      )}
    </ScreenWithTabBar>
  );
}

/**
 * Kept apart from the screen so that the visitor's hooks run only on someone else's page.
 */
function VisitedPage({ profile, states }: ReturnType<typeof useFeedArtistProfile>) {
  const router = useRouter();
  // The three names taken out serve the subscription question; whatever else the hook returns goes
  // to `ArtistProfile` as props.
  const { isAskingForMessages, closeQuestion, subscribeForMessages, ...actions } = useVisitorActions(profile);
  // One value for both sheets means that they can't be open together: choosing to report replaces
  // 'menu' with 'report', which closes the one and opens the other.
  const [sheet, setSheet] = useState<'menu' | 'report' | null>(null);
  /** Also another of the viewer's profiles than the one in use is theirs. */
  const isOwn = isOwnFeedAuthor(profile, useSession().user);

  // The order of the props matters: those written after the two spreads win over any of the same
  // name within them. The sheets are siblings of the page, so they can open whatever it is
  // showing.
  return (
    <>
      <ArtistProfile
        {...usePageActions(profile)}
        {...actions}
        onBack={() => navigateBackOrReplace(router, ROUTES.FEED)}
        profile={profile}
        states={states}
        onOptions={() => setSheet('menu')}
      />
      <SubscribeToUnlockModal
        visible={isAskingForMessages}
        onClose={closeQuestion}
        onSubscribe={subscribeForMessages}
      />
      <PostMenuBottomSheet
        isOpen={sheet === 'menu'}
        onClose={() => setSheet(null)}
        isOwnPost={isOwn}
        artistProfileId={profile.profileId}
        onShare={shareProfile(profile)}
        onReport={() => setSheet('report')}
      />
      <ReportBottomSheet
        isOpen={sheet === 'report'}
        onClose={() => setSheet(null)}
        contentId={profile.profileId}
      />
    </>
  );
}

/** In the page's place when it can't be drawn. */
export function ErrorBoundary({ error, retry }: ErrorBoundaryProps) {
  // The texts come from both `Profile` and `Feed`, so their keys are written out in full.
  const t = useTranslation('');
  const router = useRouter();
  const { colors } = useTheme().theme;

  // In an effect, so that an error is logged when it arrives and not again each time this view
  // renders.
  useEffect(() => {
    console.error('Artist profile failed to render:', messageOf(error));
  }, [error]);

  // Stands outside `ScreenWithTabBar`, which belongs to the page that failed. That is why it sets
  // its own background and offers a way back besides trying again.
  return (
    <View style={[styles.failure, { backgroundColor: colors.background }]}>
      <Announcement align="center">{t('Profile.errorLoad')}</Announcement>
      <Button title={t('Feed.loadError.retry')} onPress={() => void retry()} />
      <Button
        title={t('Feed.artistProfile.header.goBack')}
        variant="outline"
        onPress={() => navigateBackOrReplace(router, ROUTES.FEED)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
});
