/*
 * Draws a solid capsule over a stroked cradle and foot.
 */
import { Path, Rect } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** The recorder's microphone; `MicrophoneIcon` is the one in outline. */
export function MicrophoneFilledIcon(props: IconProps) {
  // The capsule takes its colour as `fill`, so "gray" stands twice and both must agree.
  return (
    <OutlineIcon {...props} defaultColor="gray">
      <Rect x={8} y={1.5} width={8} height={14} rx={4} fill={props.color || 'gray'} stroke="none" />
      <Path d="M6 11.9a6 6 0 0 0 12 0M10.9 21.6h2.2" />
    </OutlineIcon>
  );
}
