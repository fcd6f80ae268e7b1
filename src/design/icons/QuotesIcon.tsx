/*
 * A pair of solid quotation marks in a 27 by 28 box.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

/**
 * The second mark is the first one moved 13 to the right. The two don't overlap, so the even-odd
 * rule fills both; overlapping parts would become holes.
 */
export function QuotesIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 27 28"
      defaultWidth={27}
      defaultHeight={28}
      defaultColor={palette.black500}
    >
      <Path d="M4 5h6a2 2 0 0 1 2 2v7.5c0 4.2-2.3 7-6.5 8.2a1.2 1.2 0 0 1-.7-2.3c2.1-.7 3.3-1.9 3.6-3.9H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2ZM17 5h6a2 2 0 0 1 2 2v7.5c0 4.2-2.3 7-6.5 8.2a1.2 1.2 0 0 1-.7-2.3c2.1-.7 3.3-1.9 3.6-3.9H17a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2Z" />
    </SolidIcon>
  );
}
