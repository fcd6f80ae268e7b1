import { useLocalSearchParams, useRouter } from 'expo-router';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getRouteParam } from '#/core/navigation/parameters';
import type { RoutePath } from '#/core/navigation/routes';
import { type AccountKind, AUTH_ROLES } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { OTPInput } from '#/design/components/OTPInput';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, lineHeight, palette, radius, spacing, stroke } from '#/design/tokens';
import { AuthBackground } from '../AuthBackground';
import { useKeepAwaitedCode } from './awaitedCode';
import { useCodeSignIn } from './useCodeSignIn';

const BACK_SIZE = 31;

interface CodeScreenProps {
  kind: AccountKind;
  /** Where the address was asked for. */
  emailRoute: RoutePath | { pathname: RoutePath; params: Record<string, string> };
}

/** Takes the code that was sent to the address in the route. The fourth digit sends it. */
export function CodeScreen({ kind, emailRoute }: CodeScreenProps) {
  const router = useRouter();
  const t = useTranslation('Auth.verifyEmail');
  const back = useTranslation('Auth')('back');
  const { colors } = useTheme().theme;
  const signIn = useCodeSignIn(kind, getRouteParam(useLocalSearchParams().email));
  useKeepAwaitedCode(kind, signIn.email);

  return (
    <AuthBackground veil="faint">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={[styles.card, { backgroundColor: colors.backgroundSecondary }]}>
          <IconButton
            Icon={ChevronLeft}
            label={back}
            size={18}
            color={colors.textTertiary}
            circle={BACK_SIZE}
            style={[styles.back, { backgroundColor: colors.control, borderColor: colors.faint }]}
            onPress={() => router.dismissTo(emailRoute)}
          />
          <Text variant="h4" align="center" role="heading" maxFontSizeMultiplier={1.2} style={styles.title}>
            {t('title')}
          </Text>
          <Text align="center" style={styles.instructions}>
            {t('instructions')}
            {'\n'}
            <Text style={styles.email}>{signIn.email}</Text>
          </Text>
          <OTPInput
            accessibilityLabel={t('instructions')}
            value={signIn.code}
            onChange={signIn.setCode}
            onComplete={signIn.complete}
            error={signIn.errorMessage !== null}
          />
          <View style={styles.outcome}>
            {signIn.isLoggingIn && <Loader size="small" />}
            {kind !== AUTH_ROLES.ARTIST && signIn.errorMessage !== null && (
              <Announcement variant="p2" color={palette.red100} align="center">
                {signIn.errorMessage}
              </Announcement>
            )}
          </View>
          <View style={styles.resend}>
            <Text align="center" color={colors.textTertiary}>
              {t('resendQuestion')}
            </Text>
            <Pressable
              accessibilityRole="button"
              accessibilityState={{ disabled: signIn.isResending }}
              disabled={signIn.isResending}
              hitSlop={spacing.s2}
              onPress={signIn.resend}
            >
              <Text style={styles.email}>
                {signIn.isResending ? t('actions.sending') : t('actions.resend')}
              </Text>
            </Pressable>
          </View>
        </View>
      </ScrollView>
    </AuthBackground>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: spacing.s5 },
  card: {
    alignItems: 'center',
    gap: spacing.s5,
    paddingHorizontal: spacing.s5,
    paddingVertical: spacing.s6,
    borderRadius: radius.r7,
  },
  back: { position: 'absolute', top: spacing.s4, left: spacing.s4, borderWidth: stroke.s2 },
  // Beside the way back.
  title: { marginHorizontal: BACK_SIZE },
  // As wide as the card, so that a long address breaks.
  instructions: { alignSelf: 'stretch' },
  email: { fontFamily: fontFamily.semiBold },
  // Room for a line, so that the card keeps its size.
  outcome: { minHeight: lineHeight.md, justifyContent: 'center', marginVertical: -spacing.s2 },
  resend: { alignItems: 'center', gap: spacing.s1 },
});
