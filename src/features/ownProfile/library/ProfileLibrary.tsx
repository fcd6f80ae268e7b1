import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { useSubscribedArtistsCount } from '#/features/payments/subscriptions/subscribedArtists';
import { useFollowedArtists } from '#/features/people/artists/queries';
import { usePledgeList } from '#/features/pledges/queries';
import { UNKNOWN_COUNT } from '#/features/profiles/components/ProfileCount';
import { ProfileRow, rowTitle } from '#/features/profiles/components/ProfileRow';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';
import { useMyLibraryCounts } from '#/features/reactions/saves/queries';
import { type ProfileLibraryItem, profileLibraryItems } from './libraryItems';

interface ProfileLibraryProps {
  /** Of the viewer. */
  profileId?: string | null;
  items?: ProfileLibraryItem[];
  showTitle?: boolean;
  /** The rows alone, without a card. */
  embedded?: boolean;
}

/** The ways to what the viewer has saved and follows, each with its number. */
export function ProfileLibrary({
  profileId,
  items = profileLibraryItems,
  showTitle = true,
  embedded = false,
}: ProfileLibraryProps) {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { data: saved } = useMyLibraryCounts(profileId);
  const { data: followed } = useFollowedArtists();
  const subscriptions = useSubscribedArtistsCount();
  const { data: pledges } = usePledgeList({ enabled: items.some(({ counts }) => counts === 'pledges') });
  const known: Partial<Record<ProfileLibraryItem['counts'], number>> = {
    ...saved,
    following: followed?.length,
    pledges: pledges?.length,
    subscriptions,
  };

  const rows = items.map(({ Icon, labelKey, counts, route, isCompact }) => {
    const count = known[counts];
    const number = isCompact ? formatCount(count ?? 0) : t('library.items', { count });
    return (
      <ProfileRow
        key={labelKey}
        Icon={Icon}
        label={t(labelKey)}
        detail={count === undefined ? UNKNOWN_COUNT : number}
        hasChevron
        onPress={() => router.push(route)}
      />
    );
  });

  if (embedded) return <View style={[styles.rows, styles.embedded]}>{rows}</View>;
  return (
    <ProfileSection>
      {showTitle && (
        <Text accessibilityRole="header" style={[rowTitle, styles.title]}>
          {t('library.title')}
        </Text>
      )}
      <View style={styles.rows}>{rows}</View>
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.s2_5 },
  embedded: { marginTop: spacing.s4 },
  title: { marginBottom: spacing.s3_5 },
});
