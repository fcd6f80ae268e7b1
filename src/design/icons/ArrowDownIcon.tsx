/*
 * Draws a flat downward chevron as a filled shape, so its thickness is part of the path. Box and
 * default size are both 16 by 8.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function ArrowDownIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 16 8"
      defaultWidth={16}
      defaultHeight={8}
      defaultColor={palette.white100}
    >
      <Path d="M.43.512A.75.75 0 011.488.431L8 6.012 14.512.431a.75.75 0 01.976 1.138l-7 6a.75.75 0 01-.976 0l-7-6A.75.75 0 01.432.512" />
    </SolidIcon>
  );
}
