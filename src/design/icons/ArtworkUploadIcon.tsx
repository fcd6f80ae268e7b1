/*
 * Draws a picture with hills and a sun. The frame is left open at the upper right, where the
 * upward arrow stands.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ArtworkUploadIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M12.5 4H7a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h10a3 3 0 0 0 3-3v-5.5M4.3 17l3.8-3.8a2 2 0 0 1 2.8 0l6.4 6.4M18 8.5V3M15.5 5.3 18 2.8l2.5 2.5" />
      <Circle cx={9} cy={8.8} r={1.4} />
    </OutlineIcon>
  );
}
