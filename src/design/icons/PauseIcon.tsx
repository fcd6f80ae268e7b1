/*
 * Two solid bars in a 14 by 16 box. They leave 1.25 free at either side: 8.75 + 4 = 12.75, and 14
 * − 12.75 = 1.25.
 */
import { Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function PauseIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 14 16"
      defaultWidth={14}
      defaultHeight={16}
      defaultColor={palette.white100}
    >
      <Rect x={1.25} y={1} width={4} height={14} rx={1.5} />
      <Rect x={8.75} y={1} width={4} height={14} rx={1.5} />
    </SolidIcon>
  );
}
