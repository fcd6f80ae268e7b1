/*
 * A solid play triangle with rounded corners. It has the same 14 by 16 box as PauseIcon, so at
 * default size either can replace the other without moving the layout.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function PlayIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 14 16"
      defaultWidth={14}
      defaultHeight={16}
      defaultColor={palette.white100}
    >
      <Path d="M13 6.7a1.5 1.5 0 0 1 0 2.6L3.25 15.15A1.5 1.5 0 0 1 1 13.85V2.15A1.5 1.5 0 0 1 3.25.85L13 6.7Z" />
    </SolidIcon>
  );
}
