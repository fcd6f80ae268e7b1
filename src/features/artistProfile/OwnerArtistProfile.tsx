import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ContentSheets } from '#/features/creation/ContentSheets';
import { ProfilePending } from '#/features/ownProfile/ProfilePending';
import type { useProfile } from '#/features/profiles/queries';
import { ArtistProfile, type ArtistProfileStates } from './ArtistProfile';
import type { ArtistProfileView } from './artistProfileView';
import { useOwnArtistProfile } from './useOwnArtistProfile';
import { shareProfile, usePageActions } from './usePageActions';

interface OwnerArtistProfileProps {
  /** Each button is there when it has something to do. */
  onBack?: () => void;
  onSwitchAccount?: () => void;
}

/** The page from which the artist who is signed in publishes, and changes what is published. */
export function OwnerArtistProfile(on: OwnerArtistProfileProps) {
  const { profile, view, states } = useOwnArtistProfile();
  if (!view) return <PendingPage profile={profile} />;
  // Another of the person's profiles begins at the top, with its posts.
  return <OwnPage key={view.profileId} {...on} profile={view} states={states} />;
}

interface OwnPageProps extends OwnerArtistProfileProps {
  profile: ArtistProfileView;
  states: ArtistProfileStates;
}

function OwnPage({ profile, ...page }: OwnPageProps) {
  const router = useRouter();
  const [creating, setCreating] = useState<PostType | null>(null);
  return (
    <View style={styles.page}>
      <ArtistProfile
        {...usePageActions(profile)}
        {...page}
        isOwnProfile
        profile={profile}
        onEditProfile={() => router.push(ROUTES.EDIT_PROFILE)}
        onShareProfile={shareProfile(profile)}
        onSettings={() => router.push(ROUTES.SETTINGS)}
        onCreate={setCreating}
      />
      <ContentSheets creating={creating} onClose={() => setCreating(null)} />
    </View>
  );
}

function PendingPage({ profile }: { profile: ReturnType<typeof useProfile> }) {
  const { page } = useTheme().theme.colors;
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      refreshControl={<AppRefreshControl onRefresh={() => profile.refetch()} />}
      style={{ backgroundColor: page }}
      contentContainerStyle={[styles.pending, { paddingTop: top + spacing.s7 }]}
    >
      <ProfilePending profile={profile} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  pending: { paddingHorizontal: spacing.s6 },
});
