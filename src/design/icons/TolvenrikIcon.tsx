/*
 * Draws the shapes held in COMPACT_LOGO in two colours, one for the letter and one for the dot.
 * The caller's `color` affects neither, as each shape has its own fill.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';
import { COMPACT_LOGO } from './wordmark';

/** The compact logo. */
export function TolvenrikIcon({
  wordmarkColor = palette.white100,
  dotColor = palette.orange500,
  ...rest
}: IconProps) {
  return (
    <IconCanvas {...rest} viewBox="0 0 223 172" defaultWidth={223} defaultHeight={172}>
      <Path d={COMPACT_LOGO.letter} fill={wordmarkColor} />
      <Circle {...COMPACT_LOGO.dot} fill={dotColor} />
    </IconCanvas>
  );
}
