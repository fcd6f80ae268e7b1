/*
 * Three bars 6 apart. The box is 25 high, not 24, which puts the middle bar at 12.5, exactly
 * halfway.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ThreeBarIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 24 25" defaultColor={palette.white100} strokeWidth={1.5}>
      <Path d="M3.28 6.5h17.76M3.28 12.5h17.76M3.28 18.5h17.76" />
    </OutlineIcon>
  );
}
