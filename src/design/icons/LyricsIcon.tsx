/*
 * Draws a music note beside two lines of text. Each bar's corner radius is half its height, 1.25
 * of 2.5, which rounds the ends fully.
 */
import { Path, Rect } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function LyricsIcon(props: IconProps) {
  return (
    <SolidIcon {...props}>
      <Path d="M8.5 4.7v12.8a3.25 3.25 0 1 1-2-3V3.3a1.2 1.2 0 0 1 1.6-1.1l3.1 1.2a1 1 0 0 1-.7 1.9l-2-.6Z" />
      <Rect x={13} y={7} width={9.5} height={2.5} rx={1.25} />
      <Rect x={13} y={12.5} width={7.5} height={2.5} rx={1.25} />
    </SolidIcon>
  );
}
