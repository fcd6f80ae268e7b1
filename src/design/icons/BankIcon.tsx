/*
 * Draws a bank front: a roof, a base and four columns between them. It passes no default colour,
 * so that choice is left to `OutlineIcon`.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function BankIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 16 16" defaultWidth={16} defaultHeight={16} strokeWidth={1}>
      <Path d="M8 1.75 14.25 5.5H1.75L8 1.75ZM1.75 12.5h12.5v1.75H1.75z" />
      <Path d="M3.75 5.5v7M6.6 5.5v7M9.4 5.5v7M12.25 5.5v7" />
    </OutlineIcon>
  );
}
