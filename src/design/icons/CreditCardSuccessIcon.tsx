/*
 * Draws a card with a tick in a badge. The card's outline stops at 12,17 and 22,17, the badge's
 * left and right ends (17 ± 5), so no line crosses the badge.
 */
import { Circle, Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CreditCardSuccessIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={1.5}>
      <Path d="M12 17H3.5A1.5 1.5 0 0 1 2 15.5v-11A1.5 1.5 0 0 1 3.5 3h17A1.5 1.5 0 0 1 22 4.5V17" />
      <Path d="M2 7h20v1H2z" strokeLinejoin="miter" />
      <Circle cx={17} cy={17} r={5} />
      <Path d="m14.7 17.1 1.7 1.7 3-3.3" strokeLinecap="butt" strokeLinejoin="miter" />
    </OutlineIcon>
  );
}
