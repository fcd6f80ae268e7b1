/*
 * A rounded square holding three lines of text; the last is cut to 4.5 against 8, like the end of
 * a paragraph.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PostIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Rect x={3.5} y={3.5} width={17} height={17} rx={4} />
      <Path d="M8 8.5h8M8 12h8M8 15.5h4.5" />
    </OutlineIcon>
  );
}
