import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { useSwipeActions } from '#/design/components/SwipeableRow';
import { Text } from '#/design/components/Text';
import { NotificationsCloseIcon } from '#/design/icons/NotificationsCloseIcon';
import { PinIcon } from '#/design/icons/PinIcon';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { useProfile } from '#/features/profiles/queries';
import { nameAndRest } from '#/platform/readAloud';
import type { ChatListItem } from '../records';
import { useIsVerified } from './useIsVerified';

interface ChatRowProps {
  chat: ChatListItem;
  onPress: () => void;
}

export function ChatRow({ chat, onPress }: ChatRowProps) {
  const t = useTranslation('Chats');
  const { colors } = useTheme().theme;
  const isVerified = useIsVerified(chat.profileId);
  const age = useRelativeTime(chat.updatedAt);
  const actions = useSwipeActions();
  const { fontScale } = useWindowDimensions();
  // Who it is with says the conversation, once there is one.
  const { data: profile } = useProfile(chat.name ? null : chat.profileId);
  const name = chat.name || profile?.fullName || profile?.username || t('thread.sendTo.artistFallback');
  const preview = chat.isNotSent ? t('thread.notSent') : (chat.preview ?? t('unlockedPreview'));

  return (
    <Pressable
      accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
      {...nameAndRest(
        name,
        chat.unreadCount > 0 && t('accessibility.unread', { count: chat.unreadCount }),
        preview,
        age,
        chat.pinned && t('accessibility.pinned'),
        chat.muted && t('accessibility.muted'),
      )}
      {...actions}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: colors.background },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Picture source={artistPicture(chat.avatar || profile?.profilePicture)} style={styles.avatar} />
      <View style={styles.lines}>
        <View style={[styles.line, styles.wrapping]}>
          <View style={[styles.name, { flexBasis: NAME_WIDTH * fontScale }]}>
            <Text variant="h5" numberOfLines={1} style={styles.nameText}>
              {name}
            </Text>
            {isVerified && <VerifiedBadge />}
            {chat.pinned && (
              <PinIcon
                width={13}
                height={13}
                color={colors.textSecondary}
                accessibilityLabel={t('accessibility.pinned')}
                style={styles.whole}
              />
            )}
          </View>
          <Text
            variant="infoText"
            color={colors.textSecondary}
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={styles.whole}
          >
            {age}
          </Text>
          {chat.muted && (
            <NotificationsCloseIcon
              width={18}
              height={18}
              color={colors.textSecondary}
              accessibilityLabel={t('accessibility.muted')}
              style={styles.whole}
            />
          )}
        </View>
        <View style={styles.line}>
          <Text
            color={chat.isNotSent ? colors.error : colors.textSecondary}
            numberOfLines={1}
            style={styles.preview}
          >
            {preview}
          </Text>
          {chat.unreadCount > 0 && (
            <View style={[styles.badge, { backgroundColor: colors.primary }]}>
              <Text variant="captionSemiBold" color={colors.onPrimary} maxFontSizeMultiplier={1.2}>
                {chat.unreadCount}
              </Text>
            </View>
          )}
        </View>
      </View>
    </Pressable>
  );
}

/** In letters of the usual size. With larger ones, the time goes below the name before that is cut to less. */
const NAME_WIDTH = 90;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 76,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
  },
  avatar: { width: 55, height: 55, borderRadius: radius.full },
  lines: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  name: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  nameText: { flexShrink: 1 },
  // A browser would squeeze it.
  whole: { flexShrink: 0 },
  preview: { flex: 1 },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s1,
    borderRadius: radius.full,
  },
});
