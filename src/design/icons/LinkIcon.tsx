import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** Drawn upright and turned as a whole, so that the chain hangs from top right to bottom left. */
export function LinkIcon({ style, ...rest }: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      defaultWidth={18}
      defaultHeight={18}
      defaultColor={palette.white100}
      strokeWidth={2.2}
      style={[{ transform: [{ rotate: '45deg' }] }, style]}
    >
      <Path d="M8 8.5V6a4 4 0 0 1 8 0v4.5a4 4 0 0 1-5.5 3.700" />
      <Path d="M16 15.5V18a4 4 0 0 1-8 0v-4.5a4 4 0 0 1 5.5-3.700" />
    </OutlineIcon>
  );
}
