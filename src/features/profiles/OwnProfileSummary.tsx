import { StyleSheet, View } from 'react-native';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useProfile } from './queries';

/** Who is signed in, until the profile has its screen. */
export function OwnProfileSummary() {
  const { colors } = useTheme().theme;
  const { data: profile, error, isFetching, refetch } = useProfile();

  return (
    <View style={styles.summary}>
      {profile && <Text variant="h5">{profile.fullName || profile.username}</Text>}
      {error && (
        <Text role="alert" color={colors.error}>
          {error.message}
        </Text>
      )}
      <Button title="Refresh" variant="secondary" loading={isFetching} onPress={() => void refetch()} />
    </View>
  );
}

const styles = StyleSheet.create({ summary: { gap: spacing.s3 } });
