/*
 * The mirror image of NextVideoIcon: each x becomes 24 − x, so 15 turns into 9 and the bar moves
 * from 19.5 to 4.5.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PrevVideoIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M9 10.9a1.3 1.3 0 0 0 0 2.2l8.5 5.3a1.3 1.3 0 0 0 2-1.1V6.7a1.3 1.3 0 0 0-2-1.1L9 10.9ZM4.5 5v14" />
    </OutlineIcon>
  );
}
