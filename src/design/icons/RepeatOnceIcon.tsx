/*
 * Two arrows that form a loop around a small numeral 1. The numeral is a path, so no font is
 * involved. Sets no fallback colour.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function RepeatOnceIcon(props: IconProps) {
  return (
    <OutlineIcon {...props}>
      <Path d="M6.5 5.5h9.5A3.5 3.5 0 0 1 19.5 9v4.5M17 11.3l2.5 2.5 2.5-2.5" />
      <Path d="M17.5 18.5H8A3.5 3.5 0 0 1 4.5 15v-4.5M2 12.7l2.5-2.5L7 12.7" />
      <Path d="m10.7 10.6 1.6-1v4.8" />
    </OutlineIcon>
  );
}
