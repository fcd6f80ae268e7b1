/*
 * Draws an envelope, its flap an open line dipping to a rounded point in the middle; dark by
 * default, unlike `LockIcon`.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function MailIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900}>
      <Rect x={3} y={5} width={18} height={14} rx={3} />
      <Path d="m3.7 7.3 6.9 5a2.4 2.4 0 0 0 2.8 0l6.9-5" />
    </OutlineIcon>
  );
}
