import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { themeColors } from '#/design/theme/themeColors';
import { fontFamily, palette, radius, spacing } from '#/design/tokens';
import { AuthBackground } from '../AuthBackground';
import { signOut } from '../signOut';
import { useIsKeyboardVisible } from './useIsKeyboardVisible';

interface SignUpCardProps {
  title: string;
  subtitle: string;
  errorMessage: string;
  /** The fields, the button and the terms. */
  children: ReactNode;
}

/** The card in which fans and artists finish their sign-up, with a way out for who took the wrong account. */
export function SignUpCard({ title, subtitle, errorMessage, children }: SignUpCardProps) {
  const t = useTranslation('Auth.finishSignUp');
  const colors = themeColors[useTheme().isDark ? 'dark' : 'light'];
  const insets = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible();

  return (
    <AuthBackground veil="half">
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={[
          styles.content,
          { paddingTop: insets.top + spacing.s7, paddingBottom: insets.bottom + spacing.s7 },
          isKeyboardVisible && styles.atTheTop,
        ]}
      >
        <View style={[styles.card, { backgroundColor: colors.card }]}>
          <View style={styles.heading}>
            <Text variant="h4" align="center" role="heading">
              {title}
            </Text>
            <Text align="center" color={colors.textSecondary}>
              {subtitle}
            </Text>
          </View>
          {children}
          <View style={styles.footer}>
            {errorMessage !== '' && (
              <Text
                variant="p2"
                color={palette.red100}
                align="center"
                accessibilityLiveRegion="polite"
                style={styles.error}
              >
                {errorMessage}
              </Text>
            )}
            <Text color={colors.textSecondary}>{t('wrongAccount')}</Text>
            <Pressable accessibilityRole="button" hitSlop={spacing.s2} onPress={leave}>
              <Text style={styles.signOut}>{t('actions.signOut')}</Text>
            </Pressable>
          </View>
        </View>
      </ScrollView>
    </AuthBackground>
  );
}

function leave() {
  // What could not be removed has been logged, and nobody is signed in any more.
  signOut().catch(() => {});
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingHorizontal: spacing.s5 },
  atTheTop: { justifyContent: 'flex-start' },
  card: {
    width: '100%',
    maxWidth: 430,
    gap: spacing.s5,
    padding: spacing.s5,
    borderRadius: radius.r5,
  },
  heading: { gap: spacing.s2 },
  footer: { alignItems: 'center', gap: spacing.s1 },
  error: { marginBottom: spacing.s3 },
  signOut: { fontFamily: fontFamily.semiBold },
});
