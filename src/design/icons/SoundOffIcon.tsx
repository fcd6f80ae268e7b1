/*
 * A speaker with a small cross beside it. The speaker has the shape of SoundReduceIcon's, set 3.5
 * further left to make room for the cross.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SoundOffIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Path d="M2.5 9.5v5a1 1 0 0 0 1 1h3l4.9 3.6a1 1 0 0 0 1.6-.8V5.7a1 1 0 0 0-1.6-.8L6.5 8.5h-3a1 1 0 0 0-1 1Z" />
      <Path d="m18 10 4 4M22 10l-4 4" />
    </OutlineIcon>
  );
}
