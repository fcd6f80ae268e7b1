/*
 * The star of StarIcon, here without an interior colour, crossed out by a solid bar.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/**
 * The bar is an upright rectangle turned by −45 degrees about its own top left corner, so it falls
 * to the right. Moving it means changing both `x`/`y` and the rotation centre.
 */
export function UndoStarIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={1.5}>
      <Path d="M12 3.1L14.53 9.22L21.13 9.73L16.09 14.03L17.64 20.47L12 17L6.36 20.47L7.91 14.03L2.87 9.73L9.47 9.22Z" />
      <Rect
        x={0.293}
        y={2}
        width={3}
        height={30.0162}
        rx={1.5}
        transform="rotate(-45 0.293 2)"
        fill={props.color || palette.white100}
        stroke="none"
      />
    </OutlineIcon>
  );
}
