/*
 * A rounded frame with a solid play triangle. The triangle is filled and also stroked, with a pen
 * of 1, so its fill repeats the colour fallback to match its outline.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function VideoIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Rect x={2.5} y={5} width={19} height={14} rx={4} />
      <Path
        d="M10.3 9.6a.6.6 0 0 1 .9-.5l4 2.4a.6.6 0 0 1 0 1l-4 2.4a.6.6 0 0 1-.9-.5V9.6Z"
        fill={props.color || palette.white100}
        strokeWidth={1}
      />
    </OutlineIcon>
  );
}
