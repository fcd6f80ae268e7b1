/*
 * Draws one small filled dot, 10 units across and centred on 12,12, white by default.
 */
import { Circle } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function EllipseIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.white100}>
      <Circle cx={12} cy={12} r={5} />
    </SolidIcon>
  );
}
