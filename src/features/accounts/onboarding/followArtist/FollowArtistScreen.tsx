import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { messageOf } from '#/core/api/messageOf';
import { ROUTES } from '#/core/navigation/routes';
import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { withoutOwnProfiles } from '#/features/people/artists/ownProfiles';
import { useArtistList } from '#/features/people/artists/queries';
import { useFollowing } from '#/features/people/artists/useFollowing';
import { ONBOARDING_STEPS, useOnboarding } from '../onboardingStore';
import { clearSavedArtistSetupDraft } from '../setupDrafts';
import { ArtistList } from './ArtistList';
import { FollowArtistFooter } from './FollowArtistFooter';

/** The last step before the feed: whoever is followed here fills it. */
export function FollowArtistScreen() {
  const router = useRouter();
  const t = useTranslation('FollowArtist');
  const { colors } = useTheme().theme;
  const { user } = useSession();
  const { setCurrentStep } = useOnboarding();
  const query = useArtistList();
  const artists = query.data;
  const following = useFollowing();

  const openFeed = () => {
    // Until now, who went back could still change an earlier step of an artist's set-up.
    clearSavedArtistSetupDraft().catch((failure: unknown) => {
      console.warn('The draft of the set-up could not be deleted', messageOf(failure));
    });
    setCurrentStep(ONBOARDING_STEPS.WELCOME);
    router.replace(ROUTES.FEED);
  };

  return (
    <SafeAreaView edges={['top']} style={[styles.screen, { backgroundColor: colors.background }]}>
      <FollowArtistHeader />
      {artists && !following.isLoading ? (
        <ArtistList
          artists={withoutOwnProfiles(artists, user)}
          isFollowing={following.isFollowing}
          onToggleFollow={following.toggleFollow}
        />
      ) : (
        <View style={styles.middle}>
          <QueryState query={query} errorText={t('messages.loadError')} />
        </View>
      )}
      <FollowArtistFooter onContinue={openFeed} onSkip={openFeed} />
    </SafeAreaView>
  );
}

function FollowArtistHeader() {
  const isFan = getAccountKind(useSession().user?.role) === AUTH_ROLES.FAN;
  const t = useTranslation(isFan ? 'FollowArtist' : 'FollowArtist.brand');
  return (
    <View style={styles.header}>
      <Text variant="h2" align="center" role="heading" style={styles.line}>
        {t('title')}
      </Text>
      <Text align="center" style={styles.line}>
        {t('subtitle')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { alignItems: 'center', gap: spacing.s2, padding: spacing.s5 },
  line: { maxWidth: 320 },
  // In the middle of what the footer leaves free.
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.s7, paddingBottom: 160 },
});
