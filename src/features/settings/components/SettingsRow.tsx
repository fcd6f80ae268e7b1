import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SettingsToggle } from '#/design/components/SettingsToggle';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, spacing, stroke } from '#/design/tokens';
import { rowTitle } from '#/features/profiles/components/ProfileRow';

interface RowProps {
  label: string;
  /** No line below it. */
  isLast?: boolean;
}

/** A row of a settings card that leads to another page. */
export function SettingsRow({ onPress, ...row }: RowProps & { onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={row.label}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: PRESSED_OPACITY }}
    >
      <Row {...row} />
    </Pressable>
  );
}

interface SwitchRowProps extends RowProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
}

/** A row of a settings card that switches something on and off. */
export function SwitchRow({ label, isLast, ...toggle }: SwitchRowProps) {
  return (
    <Row label={label} isLast={isLast}>
      <SettingsToggle {...toggle} accessibilityLabel={label} />
    </Row>
  );
}

function Row({ label, isLast = false, children }: RowProps & { children?: ReactNode }) {
  const { faint } = useTheme().theme.colors;
  return (
    <View style={[styles.row, !isLast && { borderBottomWidth: stroke.s2, borderColor: faint }]}>
      <Text style={[rowTitle, styles.label]}>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s1,
  },
  label: { flex: 1 },
});
