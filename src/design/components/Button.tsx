import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useRepeatedPressGuard } from '../repeatedPress';
import { useTheme } from '../theme/ThemeProvider';
import type { AppTheme } from '../theme/themes';
import { palette, radius, shadows, spacing, stroke, type TextVariant } from '../tokens';
import { Text } from './Text';

export type ButtonVariant = 'primary' | 'secondary' | 'tertiary' | 'outline' | 'ghost' | 'glassGradient';
export type ButtonSize = 'sm' | 'md' | 'lg';

export interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'disabled'> {
  title: string;
  variant?: ButtonVariant;
  size?: ButtonSize;
  /** Replaces the size's own. */
  textVariant?: TextVariant;
  icon?: ReactNode;
  /** A spinner takes the place of icon and label, and presses wait. */
  loading?: boolean;
  disabled?: boolean;
  /** A `glassGradient` button takes its width and height from here. */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
}

/** Small buttons stand beside names, which need their share of the row. */
const SMALL_LARGEST_SCALE = 1.5;

export function Button({
  title,
  variant = 'primary',
  size = 'md',
  textVariant,
  icon,
  loading = false,
  disabled = false,
  style,
  titleStyle,
  numberOfLines = 2,
  adjustsFontSizeToFit = false,
  onPress,
  ...rest
}: ButtonProps) {
  const { theme } = useTheme();
  const acceptPress = useRepeatedPressGuard();
  const color = contentColor(variant, theme);
  const spinnerColor = StyleSheet.flatten(titleStyle)?.color ?? color;

  const press = (event: GestureResponderEvent) => {
    if (acceptPress()) onPress?.(event);
  };

  // The label keeps its place under the spinner, so that nothing around the button moves.
  const content = (
    <>
      <View style={[styles.content, loading && styles.hidden]}>
        {icon}
        <Text
          variant={textVariant ?? (size === 'sm' ? 'p2SemiBold' : 'button')}
          maxFontSizeMultiplier={size === 'sm' ? SMALL_LARGEST_SCALE : undefined}
          color={color}
          align="center"
          numberOfLines={numberOfLines}
          adjustsFontSizeToFit={adjustsFontSizeToFit}
          style={[styles.title, titleStyle]}
        >
          {title}
        </Text>
      </View>
      {loading && <ActivityIndicator size="small" color={spinnerColor} style={StyleSheet.absoluteFill} />}
    </>
  );

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      hitSlop={size === 'sm' ? spacing.s2 : undefined}
      {...rest}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        sizes[size],
        { opacity: disabled ? 0.5 : pressed ? 0.8 : 1 },
        variantLook(variant, theme, pressed),
        // Android's shadow would be seen through it.
        disabled && shadows.none,
        style,
      ]}
    >
      {variant === 'glassGradient' ? <GlassPill>{content}</GlassPill> : content}
    </Pressable>
  );
}

/** A frosted pill with a thin bright ring. It lies over the button and gives it no size. */
function GlassPill({ children }: { children: ReactNode }) {
  return (
    <View style={styles.glassPill}>
      <BlurView intensity={20} tint="light" style={styles.glassFill} />
      {children}
    </View>
  );
}

function contentColor(variant: ButtonVariant, { colors }: AppTheme): string {
  switch (variant) {
    case 'primary':
      return colors.onPrimary;
    case 'secondary':
      return colors.onSecondary;
    case 'tertiary':
    case 'outline':
      return colors.textPrimary;
    case 'ghost':
      return colors.primary;
    case 'glassGradient':
      return palette.white100;
  }
}

function variantLook(variant: ButtonVariant, { colors }: AppTheme, pressed: boolean): ViewStyle {
  switch (variant) {
    case 'primary':
      return { backgroundColor: colors.primary, ...shadows.sm };
    case 'secondary':
      return { backgroundColor: colors.secondary, ...edge(colors), ...shadows.sm };
    case 'tertiary':
      return { backgroundColor: colors.surfaceSecondary, ...edge(colors) };
    case 'outline':
      return { borderColor: colors.border };
    case 'ghost':
      return { backgroundColor: pressed ? colors.primaryLight : palette.transparent };
    case 'glassGradient':
      return { paddingVertical: 0, paddingHorizontal: 0, borderWidth: 0 };
  }
}

/** Their grounds are so near to some pages that nobody would see a button. */
const edge = ({ line }: AppTheme['colors']): ViewStyle => ({ borderColor: line });

const EDGE = stroke.s2;

const sizes = StyleSheet.create({
  sm: { paddingVertical: spacing.s1 - EDGE, paddingHorizontal: spacing.s4 - EDGE },
  md: { paddingVertical: spacing.s3 - EDGE, paddingHorizontal: spacing.s6 - EDGE },
  lg: { paddingVertical: spacing.s4 - EDGE, paddingHorizontal: spacing.s7 - EDGE },
});

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    // Seen or not: buttons beside each other are equally large.
    borderWidth: EDGE,
    borderColor: palette.transparent,
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    flexShrink: 1,
  },
  title: { flexShrink: 1 },
  hidden: { opacity: 0 },
  glassPill: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: stroke.s2,
    borderColor: palette.whiteAlpha50,
    overflow: 'hidden',
  },
  // A browser cuts a blur by its own corners only.
  glassFill: { position: 'absolute', inset: 0, borderRadius: radius.full, pointerEvents: 'none' },
});
