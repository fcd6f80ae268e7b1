/*
 * NextTrackIcon mirrored at x = 12. The triangle is filled, not stroked, and so resolves the
 * caller's colour or the white fallback by itself.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PreviousTrackIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2.5}>
      <Path d="M18 5.5 8.5 12l9.5 6.5z" fill={props.color || palette.white100} stroke="none" />
      <Path d="M6 5v14" />
    </OutlineIcon>
  );
}
