/*
 * An arrow that points left, its tail bending down at the right. ReplyArrow points the other way.
 * White by default.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ReplyIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M10 5.5 4.5 11l5.5 5.5M4.5 11H13a6.5 6.5 0 0 1 6.5 6.5v1" />
    </OutlineIcon>
  );
}
