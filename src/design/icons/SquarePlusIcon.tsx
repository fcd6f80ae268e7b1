/*
 * A plus in a rounded square, 22 by 22 by default. `size` wins over `width` and `height`, even
 * when it is 0: size 32 with width 10 gives 32 by 32.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SquarePlusIcon({ size, width = 22, height = 22, ...rest }: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      width={size ?? width}
      height={size ?? height}
      defaultColor={palette.white100}
      strokeWidth={2}
    >
      <Rect x={3} y={3} width={18} height={18} rx={4} />
      <Path d="M12 8v8M8 12h8" />
    </OutlineIcon>
  );
}
