import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import type { IconComponent } from '#/design/icons/iconProps';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { NotificationsCloseIcon } from '#/design/icons/NotificationsCloseIcon';
import { NotificationsIcon } from '#/design/icons/NotificationsIcon';
import { SearchIcon } from '#/design/icons/SearchIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';

interface ConversationActionsProps {
  /** Null when it can't be muted. */
  isMuted: boolean | null;
  onProfilePress: () => void;
  onSearchPress: () => void;
  onMutePress: () => void;
  onUnmutePress: () => void;
}

/** What one does with a conversation, apart from writing. */
export function ConversationActions({ isMuted, ...actions }: ConversationActionsProps) {
  const t = useTranslation('Chats');
  return (
    <View style={styles.actions}>
      <Action label={t('moreOptions.profile')} Icon={NavProfileIcon} onPress={actions.onProfilePress} />
      <Action label={t('moreOptions.search')} Icon={SearchIcon} onPress={actions.onSearchPress} />
      {isMuted === true && (
        <Action label={t('actions.unmute')} Icon={NotificationsCloseIcon} onPress={actions.onUnmutePress} />
      )}
      {isMuted === false && (
        <Action label={t('actions.mute')} Icon={NotificationsIcon} onPress={actions.onMutePress} />
      )}
    </View>
  );
}

interface ActionProps {
  label: string;
  Icon: IconComponent;
  onPress: () => void;
}

function Action({ label, Icon, onPress }: ActionProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={[styles.circle, { backgroundColor: colors.control }]}>
        <Icon width={22} height={22} color={colors.textPrimary} />
      </View>
      <Text variant="p2" align="center" numberOfLines={2} maxFontSizeMultiplier={1.3}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'center', paddingVertical: spacing.s6 },
  action: { width: 96, alignItems: 'center', gap: spacing.s2 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
