import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';

const STOPS = [0, 0.3, 0.45, 0.55, 0.65, 0.8, 1] as const;

// The palette's white100, white200, black800 and black900 with the opacity of each stop.
const LIGHT = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 0)',
  'rgba(249, 250, 251, 0.5)',
  'rgba(249, 250, 251, 0.85)',
  'rgb(249, 250, 251)',
  'rgb(249, 250, 251)',
  'rgb(255, 255, 255)',
] as const;
const DARK = [
  'rgba(34, 34, 36, 0)',
  'rgba(34, 34, 36, 0)',
  'rgba(27, 27, 29, 0.5)',
  'rgba(27, 27, 29, 0.85)',
  'rgb(27, 27, 29)',
  'rgb(27, 27, 29)',
  'rgb(27, 27, 29)',
] as const;

/** Fades a full-screen picture into the background, where the text stands. */
export function GradientOverlay() {
  const { isDark } = useTheme();
  return <LinearGradient colors={isDark ? DARK : LIGHT} locations={STOPS} style={styles.overlay} />;
}

const styles = StyleSheet.create({ overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
