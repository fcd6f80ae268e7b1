/*
 * Draws a bookmark ribbon with a notched foot.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/**
 * Only the outline shows unless the caller gives a `fill`: the path reads that prop itself and
 * falls back to `none`.
 */
export function BookmarkIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 20 20"
      defaultWidth={20}
      defaultHeight={20}
      defaultColor={palette.white100}
      strokeWidth={2}
    >
      <Path
        d="M15.5 17.25 10 13.5l-5.5 3.75V4.75a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v12.5Z"
        fill={props.fill ?? 'none'}
      />
    </OutlineIcon>
  );
}
