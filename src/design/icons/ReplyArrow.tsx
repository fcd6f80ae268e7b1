/*
 * An arrow that comes down from the top left, bends, and ends pointing right at 19 14.5. White by
 * default.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ReplyArrow(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M5 4.5V11a3.5 3.5 0 0 0 3.5 3.5H19M14.5 10l4.5 4.5-4.5 4.5" />
    </OutlineIcon>
  );
}
