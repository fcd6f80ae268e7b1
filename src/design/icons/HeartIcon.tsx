/*
 * Draws a heart in outline; `fill` colours its inside and, when missing, leaves it empty, while
 * `color` is passed on for the line.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function HeartIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Path
        d="M12 20.5 4.2 12.9a5 5 0 0 1 7.1-7.1l.7.7.7-.7a5 5 0 0 1 7.1 7.1L12 20.5Z"
        fill={props.fill ?? 'none'}
      />
    </OutlineIcon>
  );
}
