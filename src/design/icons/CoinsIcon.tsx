/*
 * Draws a stack of two coins with a third in front. The edges of the rear stack stop at x 7.3, the
 * middle of its ellipse, which leaves the right side free for the front coin.
 */
import { Ellipse, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CoinsIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 18 19"
      defaultWidth={18}
      defaultHeight={19}
      defaultColor={palette.white100}
      strokeWidth={1.4}
    >
      <Ellipse cx={7.3} cy={4.2} rx={5.3} ry={2.3} />
      <Path d="M2 4.2v3.4c0 1.3 2.4 2.3 5.3 2.3M2 7.6V11c0 1.3 2.4 2.3 5.3 2.3" />
      <Ellipse cx={11.2} cy={10.6} rx={4.8} ry={2.2} />
      <Path d="M6.4 10.6V14c0 1.2 2.1 2.2 4.8 2.2S16 15.2 16 14v-3.4" />
    </OutlineIcon>
  );
}
