/*
 * Draws a page with a folded corner and a note, at a default size of 48. The outline stays open at
 * the lower right to make room for the upward arrow.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function AudioUploadIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultWidth={48} defaultHeight={48} defaultColor={palette.white100}>
      <Path d="M11 21H7.5a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3h5.2c.6 0 1.2.2 1.6.7l3.5 3.5c.5.4.7 1 .7 1.6v3M13 3.2v3.3A2 2 0 0 0 15 8.5h3.3M17.5 21v-5.5M15 17.8l2.5-2.5 2.5 2.5M10.4 15.2V10.5l2.2.9" />
      <Circle cx={8.9} cy={15.2} r={1.5} />
    </OutlineIcon>
  );
}
