/*
 * Three solid dots in a row. Centres 6 apart with a radius of 2 leave a gap of 2 between
 * neighbours.
 */
import { Circle } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function ThreeDotsIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.black900}>
      <Circle cx={6} cy={12} r={2} />
      <Circle cx={12} cy={12} r={2} />
      <Circle cx={18} cy={12} r={2} />
    </SolidIcon>
  );
}
