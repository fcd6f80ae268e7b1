/*
 * A heart held above a half circle that opens upward, like a bowl. Both are subpaths of one path
 * and share the pen and its white fallback.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PledgeIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M12 13.2 7.7 9a2.9 2.9 0 0 1 4.1-4.1l.2.2.2-.2A2.9 2.9 0 0 1 16.3 9L12 13.2ZM3.5 12.5a8.5 8.5 0 0 0 17 0" />
    </OutlineIcon>
  );
}
