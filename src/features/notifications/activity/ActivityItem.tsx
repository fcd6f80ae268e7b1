import { Pressable, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useThisMinute } from '#/core/dates/clock';
import type { ImageSource } from '#/core/images/imageSource';
import { fromTheLeft } from '#/core/texts/fromTheLeft';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { TolvenrikIcon } from '#/design/icons/TolvenrikIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { getNotificationTarget } from '../press/notificationTarget';
import type { AppNotification } from '../records';
import { getActivityBadgeTheme, getActivityIconConfig } from './activityTypes';
import { formatNotificationTimestamp } from './notificationTime';
import { activityWords, mapNotificationTypeToActivityType } from './wording';

interface ActivityItemProps {
  notification: AppNotification;
  /** Of whoever did it; null when it was nobody. */
  picture: ImageSource | null;
  showSeparator?: boolean;
  onPress: () => void;
}

export function ActivityItem({ notification, picture, showSeparator = true, onPress }: ActivityItemProps) {
  const t = useTranslation('Activity');
  const { colors } = useTheme().theme;
  const now = useThisMinute();
  const { actor, action, highlight, suffix, subtitle, quote } = activityWords(notification, t, now);
  const isUnread = !notification.isRead;
  const target = getNotificationTarget(notification);
  const isAwaited = useMiniPlayer(
    ({ awaitedSongId }) => target?.kind === 'song' && target.songId === awaitedSongId,
  );

  return (
    <Pressable
      accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor: showSeparator ? colors.faint : 'transparent' },
        isUnread && { backgroundColor: colors.faint },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <View>
        {picture ? (
          <Picture source={picture} style={styles.avatar} />
        ) : (
          <View style={[styles.avatar, styles.ownMark]}>
            <TolvenrikIcon width={26} height={20} />
          </View>
        )}
        <ActivityBadge notification={notification} />
      </View>
      <View style={styles.texts}>
        <Text>
          {actor !== '' && <Text style={styles.strong}>{fromTheLeft(`${actor} `)}</Text>}
          {fromTheLeft(action)}
          {highlight && <Text style={styles.strong}>{` ${highlight}`}</Text>}
          {suffix}
        </Text>
        {subtitle && <Text style={styles.strong}>{subtitle}</Text>}
        {quote && (
          <Text style={styles.strong} numberOfLines={3}>
            {quote}
          </Text>
        )}
        <Text variant="p2" color={colors.textSecondary}>
          {formatNotificationTimestamp(notification.createdAt, now)}
        </Text>
      </View>
      {isAwaited && <Loader size="small" color={colors.textSecondary} style={styles.mark} />}
      {isUnread && !isAwaited && (
        <View
          role="img"
          accessibilityLabel={t('unread')}
          style={[styles.mark, styles.dot, { backgroundColor: colors.primary }]}
        />
      )}
    </Pressable>
  );
}

/** Says at a glance what kind of thing has happened. */
function ActivityBadge({ notification }: Pick<ActivityItemProps, 'notification'>) {
  const { theme, isDark } = useTheme();
  const { background } = theme.colors;
  const type = mapNotificationTypeToActivityType(notification);
  const { Icon, iconSize } = getActivityIconConfig(type);
  const badge = getActivityBadgeTheme(type, isDark);

  // The dark theme's tints are see-through: the picture must not show behind them.
  return (
    <View style={[styles.badge, { backgroundColor: background, borderColor: background }]}>
      <View style={[styles.tint, { backgroundColor: badge.background }]}>
        <Icon width={iconSize} height={iconSize} color={badge.icon} />
      </View>
    </View>
  );
}

const AVATAR_SIZE = 48;
const BADGE_SIZE = 24;
const BADGE_OFFSET = 26;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderBottomWidth: stroke.s2,
  },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  ownMark: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.black900 },
  badge: {
    position: 'absolute',
    top: BADGE_OFFSET,
    left: BADGE_OFFSET,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: radius.full,
    borderWidth: stroke.s4,
  },
  tint: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  texts: { flex: 1, gap: spacing.s0 },
  strong: { fontFamily: fontFamily.semiBold },
  mark: { alignSelf: 'center' },
  dot: { width: 8, height: 8, borderRadius: radius.full },
});
