import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';

interface DomainSelectionProps {
  onFanPress: () => void;
  onArtistPress: () => void;
  onBrandPress: () => void;
}

/** Who are you: the first question of the app. */
export function DomainSelection({ onFanPress, onArtistPress, onBrandPress }: DomainSelectionProps) {
  const t = useTranslation('DomainSelection');
  const { colors } = useTheme().theme;

  return (
    <View style={styles.screen}>
      <SafeAreaView style={styles.content}>
        <Text color={palette.white100} align="center" style={styles.tagline}>
          {t('tagline')}
        </Text>
        <View style={styles.choices}>
          <Button size="lg" title={t('actions.fan')} onPress={onFanPress} />
          <Button
            size="lg"
            variant="secondary"
            title={t('actions.artist')}
            style={{ backgroundColor: colors.secondaryLight }}
            onPress={onArtistPress}
          />
          <Button
            size="lg"
            variant="secondary"
            title={t('actions.brand')}
            style={styles.brand}
            onPress={onBrandPress}
          />
        </View>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s6, padding: spacing.s4 },
  tagline: { maxWidth: 361 },
  choices: { alignSelf: 'stretch', gap: spacing.s4 },
  brand: { backgroundColor: palette.black700 },
});
