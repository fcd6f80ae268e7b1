/*
 * Three circles joined by two lines. The lines stop about at the rims, 2.64 from the centre
 * against a radius of 2.6, so the circles stay empty inside.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ShareIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Circle cx={17.8} cy={5.3} r={2.6} />
      <Circle cx={6.2} cy={12} r={2.6} />
      <Circle cx={17.8} cy={18.7} r={2.6} />
      <Path d="m8.5 10.7 7-4.1M8.5 13.3l7 4.1" />
    </OutlineIcon>
  );
}
