/*
 * Asks in a sheet at the bottom of the screen whether a photo comes from the library or the
 * camera, and hands the answer to the caller's callbacks. The window fades in while the sheet
 * rises from below. Whether it is open is the caller's state: a row, cancel, a press outside and
 * the system's close request all go through `onClose`, and the sheet stays until the caller takes
 * `visible` back.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { PressOutside } from '#/design/components/PressOutside';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, type TextVariant } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';

interface PhotoSourceModalProps extends PhotoSourceSheetProps {
  visible: boolean;
}

interface PhotoSourceSheetProps {
  onClose: () => void;
  onChooseLibrary: () => void;
  onTakePhoto: () => void;
  /** Left out, it is about the profile picture, like the subtitle. */
  title?: string;
  /** Empty: none. */
  subtitle?: string;
}

/** Asks where a photo comes from, and picks nothing itself: `usePhotoChoice` does. */
export function PhotoSourceModal({ visible, ...sheet }: PhotoSourceModalProps) {
  // The window's label falls back to the same text as the visible heading, so both name the same
  // question.
  const t = useTranslation('EditProfile');
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={sheet.onClose}
      accessibilityLabel={sheet.title ?? t('editPhoto')}
    >
      <PhotoSourceSheet {...sheet} />
    </Window>
  );
}

function PhotoSourceSheet({ onClose, onChooseLibrary, onTakePhoto, title, subtitle }: PhotoSourceSheetProps) {
  const t = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const rising = useRiseFromBelow();
  const card = [styles.card, { backgroundColor: colors.surface }];
  // One element, placed twice in the first card, between the heading and each of its rows.
  const line = <View style={[styles.line, { backgroundColor: colors.line }]} />;
  // `??` lets an empty string through, which then hides the line below the title. With `||` the
  // default would come back.
  const explanation = subtitle ?? t('photoSourceSubtitle');

  // Builds the press handler of a source row. It asks the caller to close first and starts the
  // choice after that, so the question isn't left standing while the library or the camera opens.
  const choose = (start: () => void) => () => {
    onClose();
    start();
  };

  return (
    <View style={styles.backdrop}>
      <PressOutside onPress={onClose} />
      <Animated.View style={[styles.sheet, { paddingBottom: Math.max(bottom, spacing.s4) }, rising]}>
        <View style={styles.cards}>
          <View style={card}>
            <View style={styles.heading}>
              <Text variant="pSemiBold" align="center" accessibilityRole="header">
                {title ?? t('editPhoto')}
              </Text>
              {explanation ? (
                <Text variant="p2" align="center" color={colors.textSecondary}>
                  {explanation}
                </Text>
              ) : null}
            </View>
            {line}
            <Row label={t('chooseLibrary')} onPress={choose(onChooseLibrary)} />
            {line}
            <Row label={t('takePhoto')} onPress={choose(onTakePhoto)} />
          </View>
          <View style={card}>
            <Row label={t('cropCancel')} variant="pSemiBold" onPress={onClose} />
          </View>
        </View>
      </Animated.View>
    </View>
  );
}

interface RowProps {
  label: string;
  variant?: TextVariant;
  onPress: () => void;
}

function Row({ label, variant = 'button', onPress }: RowProps) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text variant={variant} align="center">
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * Starts the sheet a full window height below its place, out of sight however tall it is, and
 * slides it up to 0.
 */
function useRiseFromBelow() {
  const { height } = useWindowSize();
  const below = useSharedValue(height);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: below.get() }] }));

  // `below` stays the same object between renders, so the rise runs once on mount, and a new title
  // or a turned phone doesn't repeat it. Closing has no counterpart here.
  useEffect(() => {
    below.set(withTiming(0, { duration: 280, easing: Easing.out(Easing.cubic) }));
  }, [below]);

  return style;
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.blackAlpha50 },
  sheet: { paddingHorizontal: spacing.s2 },
  cards: { gap: spacing.s2 },
  card: { borderRadius: radius.r7, overflow: 'hidden' },
  heading: { gap: spacing.s1, paddingVertical: spacing.s4, paddingHorizontal: spacing.s4 },
  line: { height: StyleSheet.hairlineWidth },
  row: { minHeight: 56, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.s4 },
});
