/*
 * A speaker alone, without waves, nearer the middle than in SoundOffIcon. Sets no fallback colour.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SoundReduceIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={2}>
      <Path d="M6 9.5v5a1 1 0 0 0 1 1h3l4.9 3.6a1 1 0 0 0 1.6-.8V5.7a1 1 0 0 0-1.6-.8L10 8.5H7a1 1 0 0 0-1 1Z" />
    </OutlineIcon>
  );
}
