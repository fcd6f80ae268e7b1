/*
 * Two crossing lines that both end in arrowheads at the right. On this 21 grid the second is the
 * first mirrored at y = 10.5, so 5.7 becomes 15.3; edit them together.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function ShuffleIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 21 21"
      defaultWidth={21}
      defaultHeight={21}
      defaultColor={palette.white100}
      strokeWidth={1.6}
    >
      <Path d="M2.5 5.7h2.3c1.4 0 2.7.7 3.5 1.9l3.9 5.8a4.2 4.2 0 0 0 3.5 1.9h2.6M2.5 15.3h2.3c1.4 0 2.7-.7 3.5-1.9l3.9-5.8a4.2 4.2 0 0 1 3.5-1.9h2.6M15.9 3.1l2.6 2.6-2.6 2.6M15.9 12.7l2.6 2.6-2.6 2.6" />
    </OutlineIcon>
  );
}
