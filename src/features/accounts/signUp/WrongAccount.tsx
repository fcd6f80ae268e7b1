import { Pressable, StyleSheet, View } from 'react-native';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, spacing } from '#/design/tokens';
import { canStartOver, useOnboarding } from '../onboarding/onboardingStore';
import { leaveAccount } from '../signOut';

/** The way out for who took the wrong account. */
export function WrongAccount() {
  const t = useTranslation('Auth.finishSignUp');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.line}>
      <Text color={colors.textSecondary}>{t('wrongAccount')}</Text>
      <Pressable accessibilityRole="button" hitSlop={spacing.s2} onPress={leaveAccount}>
        <Text style={styles.signOut}>{t('actions.signOut')}</Text>
      </Pressable>
    </View>
  );
}

/** The same in a later step, for as long as it can still become another kind of account. */
export function WrongAccountInStep() {
  const { currentStep } = useOnboarding();
  const { user } = useSession();
  return canStartOver(currentStep, user?.role) && <WrongAccount />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: spacing.s2 },
  signOut: { fontFamily: fontFamily.semiBold },
});
