import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { FormScrollView } from '#/design/components/FormScrollView';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { GlassSurface } from '#/design/glass/GlassSurface';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { AuthBackground } from '../AuthBackground';
import { WrongAccount } from './WrongAccount';

interface SignUpCardProps {
  title: string;
  subtitle: string;
  errorMessage: string;
  /** For somebody who came from inside the app. */
  onBack?: () => void;
  /** The fields, the button and the terms. */
  children: ReactNode;
}

/** The card in which fans and artists finish their sign-up, with a way out for who took the wrong account. */
export function SignUpCard({ title, subtitle, errorMessage, onBack, children }: SignUpCardProps) {
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible();

  return (
    <AuthBackground veil="half">
      <FormScrollView
        contentContainerStyle={[
          styles.content,
          {
            paddingTop: insets.top + (onBack ? BELOW_BACK : spacing.s7),
            paddingBottom: insets.bottom + spacing.s7,
          },
          isKeyboardVisible && styles.atTheTop,
        ]}
      >
        <View style={[styles.card, { backgroundColor: colors.backgroundSecondary }]}>
          <View style={styles.heading}>
            <Text variant="h4" align="center" role="heading">
              {title}
            </Text>
            <Text align="center" color={colors.textTertiary}>
              {subtitle}
            </Text>
          </View>
          {children}
          {errorMessage !== '' && (
            <Announcement variant="p2" color={palette.red100} align="center">
              {errorMessage}
            </Announcement>
          )}
          <WrongAccount />
        </View>
      </FormScrollView>
      {onBack && <BackButton top={insets.top + spacing.s4} onPress={onBack} />}
    </AuthBackground>
  );
}

function BackButton({ top, onPress }: { top: number; onPress: () => void }) {
  const t = useTranslation('Auth');
  return (
    <IconButton label={t('back')} size={BACK_SIZE} style={[styles.back, { top }]} onPress={onPress}>
      <GlassSurface variant="floating" contentStyle={styles.backIcon}>
        <ChevronLeft width={20} height={20} color={palette.white100} />
      </GlassSurface>
    </IconButton>
  );
}

const BACK_SIZE = 40;
const BELOW_BACK = spacing.s4 + BACK_SIZE + spacing.s4;

const styles = StyleSheet.create({
  back: { position: 'absolute', left: spacing.s4 },
  backIcon: { width: BACK_SIZE, height: BACK_SIZE, alignItems: 'center', justifyContent: 'center' },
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
});
