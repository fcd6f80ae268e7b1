/*
 * Two beamed notes. The stems run along the right rims of the heads: 6.5 + 2.8 = 9.3 and 17 + 2.8
 * = 19.8. Move a head and its stem together.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SongIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Circle cx={6.5} cy={17.5} r={2.8} />
      <Circle cx={17} cy={15.3} r={2.8} />
      <Path d="M9.3 17.5V6.2a1.5 1.5 0 0 1 1.2-1.5l7.5-1.6a1.5 1.5 0 0 1 1.8 1.5v10.7M9.3 9.7l10.5-2.2" />
    </OutlineIcon>
  );
}
