import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Announcement } from '#/design/components/Announcement';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

interface FormFieldProps {
  label: string;
  error?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** For what isn't an `Input`, which has both itself. */
export function FormField({ label, error, style, children }: FormFieldProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.column, style]}>
      <Text variant="p2" color={colors.textSecondary}>
        {label}
      </Text>
      {children}
      {error && (
        <Announcement variant="infoText" color={colors.error}>
          {error}
        </Announcement>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: spacing.s1 } });
