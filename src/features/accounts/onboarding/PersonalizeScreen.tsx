import { Image } from 'expo-image';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { AUTH_ROLES, getAccountKind } from '../roles';
import { ONBOARDING_STEPS } from './onboardingStore';
import { useNextStep } from './useNextStep';

/** Tells what the next steps are for. */
export function PersonalizeScreen() {
  const kind = getAccountKind(useSession().user?.role);
  const t = useTranslation('Personalize');
  const heading = useTranslation(kind === AUTH_ROLES.FAN ? 'Personalize' : `Personalize.${kind}`);
  const { colors } = useTheme().theme;
  const goOn = useNextStep();

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <PersonalizeExperience title={heading('title')} subtitle={heading('subtitle')} />
      </ScrollView>
      <Button size="lg" title={t('actions.continue')} onPress={() => goOn(ONBOARDING_STEPS.GENRES)} />
    </SafeAreaView>
  );
}

function PersonalizeExperience({ title, subtitle }: { title: string; subtitle: string }) {
  // On a low screen the texts come first.
  const maxHeight = useWindowDimensions().height * 0.4;
  return (
    <>
      <Image
        source={SHIPPED_PICTURES.artistCollage}
        contentFit="cover"
        style={[styles.collage, { maxHeight }]}
      />
      <View style={styles.texts}>
        <Text variant="h1" align="center" role="heading">
          {title}
        </Text>
        <Text align="center">{subtitle}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.s4, paddingHorizontal: spacing.s5, paddingVertical: spacing.s5 },
  content: { flexGrow: 1, justifyContent: 'center', gap: spacing.s7 },
  collage: {
    width: '100%',
    aspectRatio: 361 / 346,
    borderRadius: radius.r7,
    backgroundColor: palette.white400,
  },
  texts: { gap: spacing.s3 },
});
