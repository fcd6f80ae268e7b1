/*
 * Draws a round speech bubble as one closed line, its tail running out to the lower left at
 * 3.6,20.4.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CommentIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Path d="M12 3.5a8.5 8.5 0 1 1-3.9 16.05L3.6 20.4l1.05-4.15A8.5 8.5 0 0 1 12 3.5Z" />
    </OutlineIcon>
  );
}
