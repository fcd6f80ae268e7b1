import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { ReplyArrow } from '#/design/icons/ReplyArrow';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';

interface CommentSwipeableRowProps {
  /** One's own can be deleted, others' answered and reported. */
  isOwn: boolean;
  onReply: () => void;
  onReport: () => void;
  onDelete: () => void;
  children: ReactNode;
}

/** Swiped to the left, it uncovers what can be done with a comment. */
export function CommentSwipeableRow({
  isOwn,
  onReply,
  onReport,
  onDelete,
  children,
}: CommentSwipeableRowProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const actions: SwipeAction[] = isOwn
    ? [{ Icon: DeleteIcon, size: 20, label: t('comments.delete'), act: onDelete }]
    : [
        { Icon: ReplyArrow, size: 20, label: t('comments.reply'), act: onReply },
        { Icon: ReportIcon, size: 18, label: t('postMenu.report'), act: onReport },
      ];

  return (
    <ReanimatedSwipeable
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      renderRightActions={(progress, _translation, row) => (
        <View style={styles.actions}>
          {actions.map((action) => (
            <ActionButton key={action.label} {...action} progress={progress} close={row.close} />
          ))}
        </View>
      )}
    >
      <View style={{ backgroundColor: colors.background }}>{children}</View>
    </ReanimatedSwipeable>
  );
}

interface SwipeAction {
  Icon: IconComponent;
  size: number;
  label: string;
  act: () => void;
}

interface ActionButtonProps extends SwipeAction {
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
  close: () => void;
}

function ActionButton({ Icon, size, label, act, progress, close }: ActionButtonProps) {
  const { colors } = useTheme().theme;
  const shownWhenOpen = useAnimatedStyle(() => ({ opacity: progress.get() > 0.05 ? 1 : 0 }));
  return (
    <Animated.View style={[styles.action, { backgroundColor: colors.surfaceDisabled }, shownWhenOpen]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => {
          act();
          close();
        }}
        style={styles.button}
      >
        <Icon width={size} height={size} color={colors.textPrimary} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  actions: {
    flexDirection: 'row',
    gap: spacing.s1,
    paddingLeft: spacing.s1,
    paddingVertical: spacing.s1,
  },
  action: { width: 48, borderRadius: radius.r4 },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
