import { useRouter } from 'expo-router';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { usePledgeList } from '#/features/pledges/queries';
import { useFanProfileStats, useProfile } from '#/features/profiles/queries';
import { useMyLibraryCounts } from '#/features/reactions/saves/queries';
import { ProfileHeader } from './components/ProfileHeader';
import { ProfileIdentityCard } from './components/ProfileIdentityCard';
import { ProfileStats } from './components/ProfileStats';
import { ProfileLibrary } from './library/ProfileLibrary';
import { ProfilePending } from './ProfilePending';

/** A fan's own tab. */
export function Profile() {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s4;
  const profile = useProfile();
  const stats = useFanProfileStats();
  const library = useMyLibraryCounts(profile.data?.id);
  const pledges = usePledgeList();
  const refresh = () =>
    Promise.all([profile.refetch(), stats.refetch(), library.refetch(), pledges.refetch()]);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<AppRefreshControl onRefresh={refresh} />}
      style={{ backgroundColor: page }}
      contentContainerStyle={[styles.page, { paddingTop: top + spacing.s4, paddingBottom }]}
    >
      <ProfileHeader
        title={t('title')}
        onCreate={() => router.push(ROUTES.CREATE_PLEDGE)}
        onSettings={() => router.push(ROUTES.SETTINGS)}
      />
      {profile.data ? (
        <ProfileIdentityCard profile={profile.data} onEdit={() => router.push(ROUTES.EDIT_PROFILE)} />
      ) : (
        <ProfilePending profile={profile} />
      )}
      <ProfileStats
        followingCount={stats.data?.followingCount}
        subscriptionsCount={stats.data?.subscriptionsCount}
        savedCount={library.data?.total ?? stats.data?.savedContentCount}
      />
      <ProfileLibrary profileId={profile.data?.id} />
      <ProfileActions />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: spacing.s4, paddingHorizontal: spacing.s6 } });
