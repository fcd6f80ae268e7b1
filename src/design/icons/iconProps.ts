import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/**
 * What a screen may ask of an icon. Each icon has its own size and colour for what isn't given, and reads
 * only what its drawing has: an icon without an interior ignores `fill`.
 */
export interface IconProps {
  width?: number;
  height?: number;
  /** Paints the whole drawing. */
  color?: string;
  /** Paints the interior of a shape that can be open or solid; "none" leaves it open. */
  fill?: string;
  /** Width and height at once, for the icons that come in squares only. */
  size?: number;
  iconColor?: string;
  borderColor?: string;
  backgroundColor?: string;
  circleColor?: string;
  wordmarkColor?: string;
  dotColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** An icon as a value: menus and tables hold it and draw it later. */
export type IconComponent = (props: IconProps) => ReactElement;
