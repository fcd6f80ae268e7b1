/*
 * An octagon with an exclamation mark, on an 18 grid. The dot is a stroke 0.01 long: the round
 * ends of the pen turn it into a spot 1.7 wide.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ReportIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 18 18" defaultColor={palette.red100} strokeWidth={1.35}>
      <Path d="M6.1 2h5.8L16 6.1v5.8L11.9 16H6.1L2 11.9V6.1L6.1 2Z" />
      <Path d="M9 5.7v3.6" />
      <Path d="M9 12.2h.01" strokeWidth={1.7} />
    </OutlineIcon>
  );
}
