/*
 * Draws a cloud with an arrow rising into it. The default box equals the view box, so the line of
 * 4 is 4 points wide at that size.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CloudUploadIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 85 70"
      defaultWidth={85}
      defaultHeight={70}
      defaultColor={palette.gray500}
      strokeWidth={4}
    >
      <Path d="M24 54.5h-3.5a15.5 15.5 0 0 1-2.6-30.8 23.5 23.5 0 0 1 45.4 3.6 13.7 13.7 0 0 1 1.7 27.2H61M42.5 62V35.5M32 45l10.5-10.5L53 45" />
    </OutlineIcon>
  );
}
