import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import type { IconComponent } from '#/design/icons/iconProps';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, fontSize, lineHeight, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';

interface ProfileRowProps {
  Icon: IconComponent;
  label: string;
  /** Below the label. */
  detail?: string;
  /** Of a row that destroys something. */
  color?: string;
  tileColor?: string;
  /** What it started is still running. */
  isBusy?: boolean;
  /** It leads to another screen. */
  hasChevron?: boolean;
  onPress: () => void;
}

/** A row of the pages about oneself: an icon on a round tile, and what it leads to or does. */
export function ProfileRow({
  Icon,
  label,
  detail,
  color,
  tileColor,
  isBusy = false,
  hasChevron = false,
  onPress,
}: ProfileRowProps) {
  const { textTertiary, surfaceDisabled } = useTheme().theme.colors;
  const iconColor = color ?? textTertiary;
  return (
    <Pressable
      accessibilityRole="button"
      {...nameAndRest(label, detail)}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={onPress}
      style={({ pressed }) => [styles.row, (pressed || isBusy) && { opacity: PRESSED_OPACITY }]}
    >
      <View style={[styles.tile, { backgroundColor: tileColor ?? surfaceDisabled }]}>
        {isBusy ? (
          <ActivityIndicator size="small" color={iconColor} />
        ) : (
          <Icon width={20} height={20} color={iconColor} />
        )}
      </View>
      <View style={styles.texts}>
        <Text color={color} style={rowTitle}>
          {label}
        </Text>
        {detail && (
          <Text variant="p2" color={textTertiary}>
            {detail}
          </Text>
        )}
      </View>
      {hasChevron && <ChevronRight width={20} height={20} color={textTertiary} />}
    </Pressable>
  );
}

export const rowTitle = {
  fontFamily: fontFamily.semiBold,
  fontSize: fontSize.md,
  lineHeight: lineHeight.sm,
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 40 },
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  texts: { flex: 1 },
});
