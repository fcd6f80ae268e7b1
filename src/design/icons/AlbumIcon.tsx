/*
 * Draws a record: a disc of radius 9 round a hub of 2.6, with a quarter arc between them at the
 * upper left.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function AlbumIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={12} cy={12} r={9} />
      <Circle cx={12} cy={12} r={2.6} />
      <Path d="M6.5 12A5.5 5.5 0 0 1 12 6.5" />
    </OutlineIcon>
  );
}
