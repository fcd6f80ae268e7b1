/*
 * Three list rows with a play triangle at the lower right. The two lower rows end at 10.5 to leave
 * room for the triangle, which starts at 15.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function QueueIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M3.5 6h17M3.5 12h7M3.5 18h7" />
      <Path d="M15 12.3a.8.8 0 0 1 1.2-.7l4.6 2.7a.8.8 0 0 1 0 1.4l-4.6 2.7a.8.8 0 0 1-1.2-.7v-5.4Z" />
    </OutlineIcon>
  );
}
