import { StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';

/** Stands for a number that isn't known: nobody shall read that they have saved nothing. */
export const UNKNOWN_COUNT = '–';

/** A number above what it counts. */
export function ProfileCount({ label, count }: { label: string; count: number | undefined }) {
  const { textTertiary } = useTheme().theme.colors;
  return (
    <View style={styles.column}>
      <Text variant="pSemiBold">{count ?? UNKNOWN_COUNT}</Text>
      <Text variant="p2" color={textTertiary} numberOfLines={1} adjustsFontSizeToFit>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
