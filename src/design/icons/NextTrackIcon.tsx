/*
 * A triangle and a bar. The triangle turns the pen off and fills itself, so it has to repeat the
 * colour fallback that OutlineIcon applies to the bar.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function NextTrackIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2.5}>
      <Path d="M6 5.5 15.5 12 6 18.5z" fill={props.color || palette.white100} stroke="none" />
      <Path d="M18 5v14" />
    </OutlineIcon>
  );
}
