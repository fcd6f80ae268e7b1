/*
 * Draws a struck-out eye. The outline is broken near the slash, and the iris is a half arc whose
 * ends, 9.9,9.9 and 14.1,14.1, lie on it.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function EyeOffIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M9.7 5.5a9.6 9.6 0 0 1 2.3-.2c4.1 0 7.5 2.5 9.5 6.7a14 14 0 0 1-2.5 3.6M6 7.2A13.5 13.5 0 0 0 2.5 12c2 4.2 5.4 6.7 9.5 6.7 1.6 0 3.1-.4 4.5-1.1M9.9 9.9a3 3 0 0 0 4.2 4.2M3.5 3.5l17 17" />
    </OutlineIcon>
  );
}
