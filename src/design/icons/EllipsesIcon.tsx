/*
 * Draws three dots in a row in a flat 16 by 5 box. Centres lie 6 apart and radii are 1.75, which
 * leaves gaps of 2.5.
 */
import { Circle } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function EllipsesIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 16 5"
      defaultWidth={16}
      defaultHeight={5}
      defaultColor={palette.white100}
    >
      <Circle cx={2} cy={2.5} r={1.75} />
      <Circle cx={8} cy={2.5} r={1.75} />
      <Circle cx={14} cy={2.5} r={1.75} />
    </SolidIcon>
  );
}
