import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { type SvgProps } from 'react-native-svg';
import type { IconProps } from './iconProps';

export interface DrawingProps extends IconProps {
  viewBox?: string;
  defaultWidth?: number;
  defaultHeight?: number;
  children: ReactNode;
}

interface IconCanvasProps extends DrawingProps {
  /** What the shapes are painted with where they don't say it themselves. */
  paint?: Pick<SvgProps, 'fill' | 'fillRule' | 'stroke' | 'strokeWidth' | 'strokeLinecap' | 'strokeLinejoin'>;
}

/** The surface of every icon: its box, and what a screen reader says of it. */
export function IconCanvas({
  width,
  height,
  viewBox = '0 0 24 24',
  defaultWidth = 24,
  defaultHeight = 24,
  paint,
  accessibilityLabel,
  style,
  testID,
  children,
}: IconCanvasProps) {
  return (
    <Svg
      width={width ?? defaultWidth}
      height={height ?? defaultHeight}
      viewBox={viewBox}
      fill="none"
      {...paint}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      style={[styles.whole, style]}
      testID={testID}
    >
      {children}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // Beside a long text, a browser would squeeze it.
  whole: { flexShrink: 0 },
});
