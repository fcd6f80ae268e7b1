/*
 * A plus in a circle, both centred on 12.5, the middle of the 25 wide box. Sets no fallback
 * colour.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function UpgradeIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 25 24" defaultWidth={25} strokeWidth={1.5}>
      <Path d="M12.5 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM12.5 7.5v9M8 12h9" />
    </OutlineIcon>
  );
}
