/*
 * A flame in outline, on a box 25 wide. It sets a default width but leaves the default height to
 * the canvas, and has no fallback colour.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function TrendingIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 25 24" defaultWidth={25} strokeWidth={1.7}>
      <Path d="M12.3 2.5c.4 3.3 2.3 4.9 4 6.8 1.5 1.6 2.7 3.4 2.7 5.7a6.5 6.5 0 0 1-13 0c0-2.1.9-3.8 2.2-5.1.3 1.6 1 2.6 2.1 3.1-.6-3.8 0-7.7 2-10.5Z" />
    </OutlineIcon>
  );
}
