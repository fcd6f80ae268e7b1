import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getImageSource } from '#/core/images/imageSource';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet } from '#/design/components/GenericBottomSheet';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';
import { ProfileCount } from '../profiles/components/ProfileCount';
import { formatUserHandle } from '../profiles/handles';
import { useFanProfileStats, useProfile } from '../profiles/queries';
import type { ProfileSheetUser } from './openPerson';

/** What the content needs, on windows that are lower than most. */
const LEAST_HEIGHT = 310;

interface UserProfileBottomSheetProps {
  /** It is open while there is one. */
  user: ProfileSheetUser | null;
  onFollowingPress: (profileId: string) => void;
  onReport: (profileId: string) => void;
  onClose: () => void;
  onClosed: () => void;
}

/** A fan at a glance. Nobody can be asked for another person's subscriptions: that number leads nowhere. */
export function UserProfileBottomSheet({
  user,
  onFollowingPress,
  onReport,
  ...on
}: UserProfileBottomSheetProps) {
  const t = useTranslation('Profile');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const height = Math.max(useWindowSize().height * 0.4, LEAST_HEIGHT + bottom);

  return (
    <GenericBottomSheet
      label={user?.displayName || t('title')}
      {...on}
      isOpen={user !== null}
      snapPoints={[height]}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.border}
    >
      {user && <Person user={user} onFollowingPress={onFollowingPress} onReport={onReport} />}
    </GenericBottomSheet>
  );
}

interface PersonProps extends Pick<UserProfileBottomSheetProps, 'onFollowingPress' | 'onReport'> {
  user: ProfileSheetUser;
}

function Person({ user, onFollowingPress, onReport }: PersonProps) {
  const t = useTranslation('Profile');
  const tMenu = useTranslation('Feed.postMenu');
  const { colors } = useTheme().theme;
  // Who opens the sheet may know no more than a name.
  const { profileId } = user;
  const { data: profile } = useProfile(profileId || null);
  const { data: stats } = useFanProfileStats(profileId || null);
  const isOwn = profileId === useSession().user?.profileId;
  const name = profile?.fullName || user.displayName;

  return (
    <View style={styles.content}>
      <View style={[styles.identity, { backgroundColor: colors.background }]}>
        <Picture
          source={getImageSource(profile?.profilePicture) ?? user.avatar}
          accessibilityLabel={t('accessibility.avatar', { name })}
          style={styles.avatar}
        />
        <View style={styles.names}>
          <Text variant="pSemiBold" role="heading">
            {name}
          </Text>
          <Text color={colors.textTertiary} numberOfLines={1}>
            {formatUserHandle(profile?.username ?? user.username)}
          </Text>
        </View>
      </View>
      <View style={[styles.counts, { backgroundColor: colors.surface }]}>
        <Pressable
          accessibilityRole={profileId ? 'button' : undefined}
          disabled={!profileId}
          onPress={() => profileId && onFollowingPress(profileId)}
          style={styles.count}
        >
          <ProfileCount label={t('stats.following')} count={stats?.followingCount} />
        </Pressable>
        <View style={[styles.line, { backgroundColor: colors.border }]} />
        <View style={styles.count}>
          <ProfileCount label={t('stats.subscriptions')} count={stats?.subscriptionsCount} />
        </View>
      </View>
      {profileId && !isOwn && (
        <Pressable
          accessibilityRole="button"
          onPress={() => onReport(profileId)}
          style={({ pressed }) => [
            styles.report,
            { backgroundColor: colors.surface },
            pressed && { opacity: PRESSED_OPACITY },
          ]}
        >
          <ReportIcon width={20} height={20} color={palette.red200} />
          <Text color={palette.red200}>{tMenu('report')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacing.s2_5, paddingHorizontal: spacing.s4 },
  identity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 115,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.r6,
  },
  avatar: { width: 91, height: 91, borderRadius: radius.full },
  names: { flex: 1 },
  counts: { flexDirection: 'row', alignItems: 'center', minHeight: 57, borderRadius: radius.r6 },
  count: { flex: 1 },
  line: { width: stroke.s2, height: 36 },
  report: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r6,
  },
});
