import { StyleSheet, View } from 'react-native';
import type { Countdown } from '#/core/dates/timeLeft';
import { Text } from '#/design/components/Text';
import { ClockIcon } from '#/design/icons/ClockIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import type { AppTheme } from '#/design/theme/themes';
import { palette, radius, spacing, stroke } from '#/design/tokens';

interface TimerBadgeProps extends Countdown {
  isOverPicture?: boolean;
}

/** How long something stays open: red on its last day, grey afterwards. */
export function TimerBadge({ isOverPicture = false, ...countdown }: TimerBadgeProps) {
  const { theme } = useTheme();
  const { color, ...surface } = colorsOf(countdown, isOverPicture, theme);
  return (
    <View style={[styles.ground, isOverPicture && styles.darkGround]}>
      <View style={[styles.badge, surface]}>
        <ClockIcon width={12} height={12} color={color} />
        <Text variant="p2SemiBold" color={color} style={styles.time}>
          {countdown.timeLeft}
        </Text>
      </View>
    </View>
  );
}

function colorsOf({ ended, isUrgent }: Countdown, isOverPicture: boolean, { colors }: AppTheme) {
  if (ended && isOverPicture) {
    return { color: palette.black100, backgroundColor: palette.whiteAlpha10, borderColor: palette.black100 };
  }
  if (ended) {
    return {
      color: colors.textTertiary,
      backgroundColor: colors.backgroundTertiary,
      borderColor: colors.border,
    };
  }
  return isUrgent
    ? { color: palette.red200, backgroundColor: palette.redAlpha30, borderColor: palette.red200 }
    : { color: palette.orange500, backgroundColor: palette.orangeAlpha30, borderColor: palette.orange500 };
}

const styles = StyleSheet.create({
  ground: { alignSelf: 'flex-start', borderRadius: radius.full },
  // The badge is tinted glass.
  darkGround: { backgroundColor: palette.blackAlpha65 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.full,
    borderWidth: stroke.s2,
  },
  // A running countdown doesn't tremble.
  time: { fontVariant: ['tabular-nums'] },
});
