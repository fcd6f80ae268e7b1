import { StyleSheet } from 'react-native';
import { Text } from '#/design/components/Text';
import { hasFlagEmoji } from '#/platform/flagEmoji';
import type { Country } from './countries';

/** The country's letters stand in where the system has no flags. */
export function Flag({ country }: { country: Country }) {
  return hasFlagEmoji ? (
    <Text style={styles.flag}>{country.flag}</Text>
  ) : (
    <Text variant="pSemiBold" style={styles.letters}>
      {country.code}
    </Text>
  );
}

const styles = StyleSheet.create({
  flag: { fontSize: 24, lineHeight: 30 },
  letters: { minWidth: 28 },
});
