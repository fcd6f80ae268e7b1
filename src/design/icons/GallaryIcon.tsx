import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';

/** A picture's place while there is none. It has no view box: the drawing keeps its 86 points in any box. */
export function GallaryIcon({ width = 86, height = 86, accessibilityLabel, style, testID }: IconProps) {
  return (
    <Svg
      width={width}
      height={height}
      fill="none"
      stroke={palette.gray500}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      style={style}
      testID={testID}
    >
      <Rect x={11} y={11} width={64} height={64} rx={14} />
      <Circle cx={31} cy={31} r={6} />
      <Path d="m12 62 16-15a7 7 0 0 1 9.5 0l10 9.5 5.5-5.5a7 7 0 0 1 9.800 0L75 62.5" />
    </Svg>
  );
}
