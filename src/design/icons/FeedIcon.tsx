/*
 * Draws a card outline with two solid bars stacked above it, the upper one shorter.
 */
import { Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function FeedIcon(props: IconProps) {
  // The bars are filled and unstroked, so they need the colour as `fill`. Their fallback must stay
  // equal to `defaultColor`, or bars and card differ without a `color`.
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 25 24"
      defaultWidth={25}
      defaultColor={palette.white100}
      strokeWidth={1.5}
    >
      <Rect
        x={7.5}
        y={2}
        width={10}
        height={1.8}
        rx={0.9}
        fill={props.color || palette.white100}
        stroke="none"
      />
      <Rect
        x={5}
        y={5.9}
        width={15}
        height={1.8}
        rx={0.9}
        fill={props.color || palette.white100}
        stroke="none"
      />
      <Rect x={3.25} y={10.25} width={18.5} height={11} rx={3} />
    </OutlineIcon>
  );
}
