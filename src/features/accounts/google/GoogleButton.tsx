import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInFront } from '#/core/navigation/inFront';
import type { AccountKind } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { GoogleCircleIcon } from '#/design/icons/GoogleCircleIcon';
import { palette, spacing, stroke } from '#/design/tokens';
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
      <IconButton
        Icon={GoogleCircleIcon}
        label={t('social.google')}
        size={SIZE}
        color={palette.black900}
        circle={SIZE}
        isBusy={isLoading}
        style={styles.button}
        onPress={() => void signInWithGoogle(kind)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s5 },
  divider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: spacing.s3 },
  line: { flex: 1, height: stroke.s2, backgroundColor: palette.whiteAlpha30 },
  button: { backgroundColor: palette.white100 },
});
