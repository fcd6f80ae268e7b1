/*
 * Draws a card with a bare tick at its lower right. The outline is left open at that corner to
 * make room for the tick.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CreditCardValidIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M11 18.5H5A2.5 2.5 0 0 1 2.5 16V7A2.5 2.5 0 0 1 5 4.5h14A2.5 2.5 0 0 1 21.5 7v4.5M2.5 9.5h19M6.5 14.5h2.5" />
      <Path d="m14 18 2.5 2.5 5-5.5" />
    </OutlineIcon>
  );
}
