/*
 * Draws the wordmark from a list of letters and a closing dot, with separate colours for the two.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';
import { WORDMARK_DOT, WORDMARK_LETTERS } from './wordmark';

/** The product's name, closed by the dot. */
export function FullLogo({
  wordmarkColor = palette.white100,
  dotColor = palette.orange500,
  accessibilityLabel = 'Tolvenrik Logo',
  ...rest
}: IconProps) {
  // `paint` has no fill, so the canvas's "none" stands and each shape brings its own. `x` places a
  // letter and is its key too, so no two may share one. An empty label, unlike a missing one,
  // removes the image role.
  return (
    <IconCanvas
      {...rest}
      viewBox="0 0 318.5 40"
      defaultWidth={318.5}
      defaultHeight={40}
      paint={{ fillRule: 'evenodd' }}
      accessibilityLabel={accessibilityLabel}
    >
      {WORDMARK_LETTERS.map(({ x, path }) => (
        <Path key={x} d={path} transform={`translate(${x} 0)`} fill={wordmarkColor} />
      ))}
      <Circle {...WORDMARK_DOT} fill={dotColor} />
    </IconCanvas>
  );
}
