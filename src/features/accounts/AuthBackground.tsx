import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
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

/** The picture behind all sign-in and sign-up screens. A tap beside the controls puts the keyboard away. */
export function AuthBackground({ veil, children }: AuthBackgroundProps) {
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <Image source={SHIPPED_PICTURES.signUp} contentFit="cover" style={StyleSheet.absoluteFill} />
      <LinearGradient colors={VEILS[veil]} style={StyleSheet.absoluteFill} />
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={styles.screen}>
        <AboveKeyboard style={styles.screen}>{children}</AboveKeyboard>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.transparent } });
