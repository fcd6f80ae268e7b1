/*
 * Draws a shop front under an awning of four scallops, 3.5 wide each. At the default size the line
 * of 1.5 comes out near 1.83 (× 22 / 18).
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function MarketplaceIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} viewBox="0 0 18 18" defaultWidth={22} defaultHeight={22} strokeWidth={1.5}>
      <Path d="M4.4 2h9.2L16 6.3a1.75 1.75 0 0 1-3.5 0 1.75 1.75 0 0 1-3.5 0 1.75 1.75 0 0 1-3.5 0 1.75 1.75 0 0 1-3.5 0L4.4 2Z" />
      <Path d="M3.3 8.2V16h11.4V8.2M9 8.2V16M3.3 12h11.4" />
    </OutlineIcon>
  );
}
