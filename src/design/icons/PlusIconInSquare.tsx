/*
 * A plus on a filled, rounded tile. The tile comes first so that the plus is painted over it, and
 * it has no stroke, so `iconColor` shows in the plus alone.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PlusIconInSquare({
  iconColor = palette.black500,
  backgroundColor = palette.black900,
  ...rest
}: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      viewBox="0 0 50 50"
      defaultWidth={40}
      defaultHeight={40}
      color={iconColor}
      strokeWidth={3}
    >
      <Rect x={2} y={2} width={46} height={46} rx={8} fill={backgroundColor} stroke="none" />
      <Path d="M25 11v28M11 25h28" />
    </OutlineIcon>
  );
}
