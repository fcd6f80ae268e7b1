/*
 * Draws a thin ring with a tick in it.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/**
 * The tick sets its own stroke of 1.4 to look heavier than the ring, which takes the icon's 1.
 */
export function CheckIconBasic(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 16 17"
      defaultWidth={16}
      defaultHeight={16}
      defaultColor={palette.black500}
      strokeWidth={1}
    >
      <Circle cx={8} cy={8.5} r={6.5} />
      <Path d="m5.15 8.65 2.05 2.05 3.75-4.2" strokeWidth={1.4} />
    </OutlineIcon>
  );
}
