import { Text as PlatformText, type TextProps as PlatformTextProps, type TextStyle } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { type TextVariant, textVariants } from '../tokens';

export interface TextProps extends PlatformTextProps {
  variant?: TextVariant;
  /** The theme's `textPrimary` when absent. */
  color?: string;
  align?: TextStyle['textAlign'];
}

export function Text({ variant = 'p', color, align, style, ...rest }: TextProps) {
  const { theme } = useTheme();
  return (
    <PlatformText
      {...rest}
      style={[
        textVariants[variant],
        { color: color ?? theme.colors.textPrimary, textAlign: align, includeFontPadding: false },
        style,
      ]}
    />
  );
}
