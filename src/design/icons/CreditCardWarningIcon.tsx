/*
 * Draws the card of `CreditCardSuccessIcon` with an exclamation mark in the badge. Its dot is a
 * stroke .01 long, so line width and cap give it its size.
 */
import { Circle, Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CreditCardWarningIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={1.5}>
      <Path d="M12 17H3.5A1.5 1.5 0 0 1 2 15.5v-11A1.5 1.5 0 0 1 3.5 3h17A1.5 1.5 0 0 1 22 4.5V17" />
      <Path d="M2 7h20v1H2z" strokeLinejoin="miter" />
      <Circle cx={17} cy={17} r={5} />
      <Path d="M17 14.2v3.4" strokeLinecap="butt" />
      <Path d="M17 19.5h.01" />
    </OutlineIcon>
  );
}
