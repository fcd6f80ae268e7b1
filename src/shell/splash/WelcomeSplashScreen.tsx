import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ROUTES } from '#/core/navigation/routes';
import { AUTH_USER_TYPES } from '#/core/session/roles';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { TolvenrikIcon } from '#/design/icons/TolvenrikIcon';
import { getStatusBarStyle } from '#/design/theme/statusBarStyle';
import { useTheme } from '#/design/theme/ThemeProvider';
import { useReduceMotion } from '#/design/useReduceMotion';
import { outOfReach } from '#/platform/outOfReach';
import { DomainSelection } from './DomainSelection';

const LOGO_ENTRANCE_MS = 1100;
const SPLASH_HOLD_MS = 1800;
const LOGO_EXIT_MS = 550;
const SPLASH_CROSSFADE_MS = 650;

const entranceEasing = Easing.bezier(0.16, 1, 0.3, 1);
const exitEasing = Easing.in(Easing.cubic);
const crossfadeEasing = Easing.inOut(Easing.cubic);

// The logo greets once a run; who comes back finds the choice at once.
let hasGreeted = false;

export function resetSplashSessionForTests(): void {
  hasGreeted = false;
}

type Phase = 'greeting' | 'leaving' | 'gone';

export function WelcomeSplashScreen() {
  const router = useRouter();
  const isReduced = useReduceMotion();
  const [phase, setPhase] = useState<Phase>(() => (hasGreeted ? 'gone' : 'greeting'));
  const crossfade = useSharedValue(phase === 'gone' ? 1 : 0);

  useEffect(() => {
    hasGreeted = true;
  }, []);

  useEffect(() => {
    if (phase === 'gone') return;
    if (phase === 'greeting') {
      const hold = setTimeout(() => setPhase('leaving'), SPLASH_HOLD_MS);
      return () => clearTimeout(hold);
    }
    const duration = isReduced ? 0 : SPLASH_CROSSFADE_MS;
    crossfade.set(withTiming(1, { duration, easing: crossfadeEasing, reduceMotion: ReduceMotion.Never }));
    const end = setTimeout(() => setPhase('gone'), duration);
    return () => clearTimeout(end);
  }, [phase, isReduced, crossfade]);

  const choiceStyle = useAnimatedStyle(() => ({ opacity: crossfade.get() }));
  const splashStyle = useAnimatedStyle(() => ({ opacity: 1 - crossfade.get() }));

  return (
    <View style={styles.screen}>
      <Animated.View
        style={[StyleSheet.absoluteFill, choiceStyle, phase === 'greeting' && outOfReach]}
        aria-hidden={phase !== 'gone'}
      >
        <ScreenStatusBar barStyle="light-content" />
        <DomainSelection
          onFanPress={() => router.push(ROUTES.SIGN_UP)}
          onArtistPress={() => router.push(ROUTES.ARTIST_SIGN_UP)}
          onBrandPress={() =>
            router.push({ pathname: ROUTES.SIGN_UP, params: { userType: AUTH_USER_TYPES.BRAND } })
          }
        />
      </Animated.View>
      {phase !== 'gone' && (
        <Animated.View style={[StyleSheet.absoluteFill, splashStyle]}>
          <Greeting
            isLeaving={phase === 'leaving'}
            isReduced={isReduced}
            onPress={() => setPhase('leaving')}
          />
        </Animated.View>
      )}
    </View>
  );
}

interface GreetingProps {
  isLeaving: boolean;
  isReduced: boolean;
  onPress: () => void;
}

/** The logo on the theme's background. It covers the choice and takes its presses until it is gone. */
function Greeting({ isLeaving, isReduced, onPress }: GreetingProps) {
  const { theme, isDark } = useTheme();
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0.96);

  useEffect(() => {
    const timing = {
      duration: isReduced ? 0 : isLeaving ? LOGO_EXIT_MS : LOGO_ENTRANCE_MS,
      easing: isLeaving ? exitEasing : entranceEasing,
      reduceMotion: ReduceMotion.Never,
    };
    opacity.set(withTiming(isLeaving ? 0 : 1, timing));
    scale.set(withTiming(isLeaving ? 0.97 : 1, timing));
  }, [isLeaving, isReduced, opacity, scale]);

  const logoStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Tolvenrik splash screen. Tap to continue."
      onPress={onPress}
      style={[styles.greeting, { backgroundColor: theme.colors.background }]}
    >
      <ScreenStatusBar barStyle={getStatusBarStyle(isDark)} />
      <Animated.View style={logoStyle}>
        <TolvenrikIcon
          width={223}
          height={172}
          wordmarkColor={theme.colors.textPrimary}
          dotColor={theme.colors.primary}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
