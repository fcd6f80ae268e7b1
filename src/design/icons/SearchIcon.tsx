/*
 * A magnifying glass. The handle starts about 7.35 from the lens centre, within the stroke of the
 * ring, so no gap shows.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SearchIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={11} cy={11} r={7} />
      <Path d="m16.2 16.2 4.3 4.3" />
    </OutlineIcon>
  );
}
