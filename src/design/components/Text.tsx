/*
 * Draws text in a token variant and the theme's colour, passing the largest allowed font scale
 * through `limitTextScale`.
 */
import { Text as PlatformText, type TextProps as PlatformTextProps, type TextStyle } from 'react-native';
import { limitTextScale } from '#/platform/textScale';
import { useTheme } from '../theme/ThemeProvider';
import { type TextVariant, textVariants } from '../tokens';

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant;
  /** The theme's `textPrimary` when absent. */
  color?: string;
  align?: TextStyle['textAlign'];
}

/** Headings are large already: a long word must still fit into a line. */
const LARGEST_SCALE: Partial<Record<TextVariant, number>> = { h1: 1.3, h2: 1.5, h3: 1.5 };

/**
 * `style` comes last in the array, so it beats the variant, colour and alignment. An `h1` is
 * limited to 1.3 by default; a variant outside the table gets null.
 */
export function Text({
  variant = 'p',
  color,
  align,
  style,
  maxFontSizeMultiplier = LARGEST_SCALE[variant] ?? null,
  ...rest
}: TextProps) {
  const { theme } = useTheme();
  return (
    <PlatformText
      {...rest}
      {...limitTextScale(maxFontSizeMultiplier)}
      style={[
        textVariants[variant],
        { color: color ?? theme.colors.textPrimary, textAlign: align, includeFontPadding: false },
        style,
      ]}
    />
  );
}
