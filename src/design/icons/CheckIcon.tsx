/*
 * Draws a filled disc, green by default, with a tick cut out of it: the tick's outline runs the
 * opposite way round, so what lies behind shows through.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function CheckIcon(props: IconProps) {
  return (
    <SolidIcon
      {...props}
      viewBox="0 0 16 17"
      defaultWidth={27}
      defaultHeight={27}
      defaultColor={palette.green100}
    >
      <Path d="M8 1.5a7 7 0 1 0 0 14 7 7 0 0 0 0-14ZM5.64 8.16L7.17 9.68 10.43 6.03A0.7 0.7 0 0 1 11.47 6.97L7.72 11.17A0.7 0.7 0 0 0 6.71 11.19L4.66 9.14A0.7 0.7 0 0 1 5.64 8.16Z" />
    </SolidIcon>
  );
}
