import { useEffect } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useIsInFront } from '#/core/navigation/inFront';
import type { AccountKind } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { GoogleCircleIcon } from '#/design/icons/GoogleCircleIcon';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import { useGoogleAuth } from './GoogleAuthProvider';

const SIZE = 48;

/** The other way to sign in, below the word "or". */
export function GoogleButton({ kind }: { kind: AccountKind }) {
  const t = useTranslation('Auth.signUp');
  const { signInWithGoogle, checkedKind, waitFor } = useGoogleAuth();
  const isLoading = checkedKind === kind;
  const isInFront = useIsInFront();
  useEffect(() => (isInFront ? waitFor(kind) : undefined), [isInFront, waitFor, kind]);
  return (
    <View style={styles.column}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text variant="p2" color={palette.white100}>
          {t('divider')}
        </Text>
        <View style={styles.line} />
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('social.google')}
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={() => void signInWithGoogle(kind)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        {isLoading ? (
          <ActivityIndicator color={palette.black900} />
        ) : (
          <GoogleCircleIcon width={SIZE} height={SIZE} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s5 },
  divider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: spacing.s3 },
  line: { flex: 1, height: stroke.s2, backgroundColor: palette.whiteAlpha30 },
  button: {
    width: SIZE,
    height: SIZE,
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.white100,
  },
  pressed: { opacity: 0.8 },
});
