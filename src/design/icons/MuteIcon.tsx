import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** The speaker stands in the top left of its frame and is moved to the middle after layout. */
export function MuteIcon({ style, ...rest }: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      viewBox="0 0 37 37"
      defaultColor={palette.white100}
      strokeWidth={1.16667}
      style={[{ transform: [{ translateX: 11 }, { translateY: 10 }] }, style]}
    >
      <Path d="M2 6.5v4h2.3l3.9 3.2V3.3L4.3 6.5H2Z" strokeLinecap="butt" strokeLinejoin="miter" />
      <Path d="m11.6 6.7 3.4 3.6M15 6.7l-3.4 3.6" />
    </OutlineIcon>
  );
}
