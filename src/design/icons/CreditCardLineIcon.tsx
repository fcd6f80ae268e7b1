/*
 * Draws a bank card whose stripe spans the full width, 2.5 to 21.5; the fallback colour is plain
 * black, not a palette token.
 */
import { Path, Rect } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CreditCardLineIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor="black" strokeWidth={2}>
      <Rect x={2.5} y={5} width={19} height={14} rx={2.5} />
      <Path d="M2.5 10h19M6.5 15h3" />
    </OutlineIcon>
  );
}
