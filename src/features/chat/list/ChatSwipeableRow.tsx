import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { NotificationsCloseIcon } from '#/design/icons/NotificationsCloseIcon';
import { NotificationsIcon } from '#/design/icons/NotificationsIcon';
import { PinIcon } from '#/design/icons/PinIcon';
import { UnpinIcon } from '#/design/icons/UnpinIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius } from '#/design/tokens';
import { forgetPress } from '#/platform/forgetPress';
import type { ChatListItem } from '../records';

interface ChatSwipeableRowProps {
  chat: ChatListItem;
  onPin: () => void;
  onMute: () => void;
  onDelete: () => void;
  children: ReactNode;
}

/** Swiped to the left, it uncovers what can be done with a conversation. */
export function ChatSwipeableRow({ chat, onPin, onMute, onDelete, children }: ChatSwipeableRowProps) {
  const t = useTranslation('Chats.actions');
  const { colors } = useTheme().theme;
  const neutral = { color: colors.textPrimary, backgroundColor: colors.surfaceDisabled };
  const actions: SwipeAction[] = [
    {
      ...neutral,
      Icon: chat.pinned ? UnpinIcon : PinIcon,
      label: t(chat.pinned ? 'unpin' : 'pin'),
      act: onPin,
    },
    {
      ...neutral,
      Icon: chat.muted ? NotificationsIcon : NotificationsCloseIcon,
      label: t(chat.muted ? 'unmute' : 'mute'),
      act: onMute,
    },
    {
      color: palette.white100,
      backgroundColor: palette.red100,
      Icon: DeleteIcon,
      label: t('delete'),
      act: onDelete,
    },
  ];

  return (
    <ReanimatedSwipeable
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      onSwipeableOpenStartDrag={forgetPress}
      onSwipeableCloseStartDrag={forgetPress}
      renderRightActions={(progress, _translation, row) => (
        <View style={styles.actions}>
          {actions.map((action) => (
            <ActionButton key={action.label} {...action} progress={progress} close={row.close} />
          ))}
        </View>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

interface SwipeAction {
  Icon: IconComponent;
  label: string;
  color: string;
  backgroundColor: string;
  act: () => void;
}

interface ActionButtonProps extends SwipeAction {
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
  close: () => void;
}

function ActionButton({ Icon, label, color, backgroundColor, act, progress, close }: ActionButtonProps) {
  const shownWhenOpen = useAnimatedStyle(() => ({ opacity: progress.get() > 0.05 ? 1 : 0 }));
  return (
    <Animated.View style={[styles.action, { backgroundColor }, shownWhenOpen]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => {
          act();
          close();
        }}
        style={styles.button}
      >
        <Icon width={20} height={20} color={color} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 7, width: 146, paddingVertical: 12, paddingRight: 7 },
  action: { flex: 1, borderRadius: radius.r6 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
