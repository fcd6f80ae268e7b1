import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DEFAULT_APP_NAME } from '#/core/constants/names';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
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
      <Picture source={SHIPPED_PICTURES.accountKinds} style={StyleSheet.absoluteFill} />
      <SafeAreaView style={styles.safeArea}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Picture
            source={SHIPPED_PICTURES.logo}
            contentFit="contain"
            accessibilityLabel={DEFAULT_APP_NAME}
            style={styles.logo}
          />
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
        </ScrollView>
      </SafeAreaView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black900 },
  safeArea: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s6,
    padding: spacing.s4,
  },
  logo: { width: 340, maxWidth: '100%', height: 40 },
  tagline: { maxWidth: 361 },
  choices: { alignSelf: 'stretch', gap: spacing.s4 },
  brand: { backgroundColor: palette.black700 },
});
