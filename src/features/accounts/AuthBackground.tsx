import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { Picture } from '#/design/components/Picture';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { palette } from '#/design/tokens';

const VEILS = {
  /** Under white text that stands on the picture itself. */
  falling: [palette.blackAlpha5, palette.blackAlpha50],
  faint: [palette.blackAlpha5, palette.blackAlpha5],
  half: [palette.blackAlpha50, palette.blackAlpha50],
} as const;

interface AuthBackgroundProps {
  veil: keyof typeof VEILS;
  children: ReactNode;
}

/** The picture behind all sign-in and sign-up screens. */
export function AuthBackground({ veil, children }: AuthBackgroundProps) {
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <Picture source={SHIPPED_PICTURES.signUp} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={VEILS[veil]} style={StyleSheet.absoluteFill} />
      <AboveKeyboard style={styles.screen}>
        {/* What hangs at the foot of the screen, such as a toast, comes up too. */}
        <View style={styles.screen}>{children}</View>
      </AboveKeyboard>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.transparent } });
