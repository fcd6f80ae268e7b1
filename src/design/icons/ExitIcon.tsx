/*
 * Draws a cross inside a circle as one path, with no fallback colour of its own.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ExitIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={1.5}>
      <Path d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM8.5 8.5l7 7M15.5 8.5l-7 7" />
    </OutlineIcon>
  );
}
