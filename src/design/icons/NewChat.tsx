/*
 * Draws a rounded square that stops short of its top right corner, and a pencil that lies across
 * the gap. The pen falls back to black900.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NewChat(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black900} strokeWidth={1.5}>
      <Path d="M12.5 4H7a3.5 3.5 0 0 0-3.5 3.5V17A3.5 3.5 0 0 0 7 20.5h9.5A3.5 3.5 0 0 0 20 17v-5.5" />
      <Path d="m9.2 14.8.6-3.2 8.3-8.2a1.8 1.8 0 0 1 2.6 2.6l-8.3 8.2-3.2.6Z" />
    </OutlineIcon>
  );
}
