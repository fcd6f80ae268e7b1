/*
 * Draws the mark from the shared brand paths over a disc that fills the canvas.
 */
import { Circle, G, Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';
import { SOCIAL_BRAND_ICONS } from './socialBrandIcons';

/** Google's mark on a white disc, always in its own colours. */
export function GoogleCircleIcon(props: IconProps) {
  // Scaling comes before the shift, so the mark's point 8,8 lands on the disc's centre: 8 × 0.85 +
  // 5.2 = 12. Fills serve as keys and must differ.
  return (
    <IconCanvas {...props}>
      <Circle cx={12} cy={12} r={12} fill={palette.white100} />
      <G transform="translate(5.2 5.2) scale(0.85)">
        {SOCIAL_BRAND_ICONS.google.paths.map(({ d, fill }) => (
          <Path key={fill} d={d} fill={fill} />
        ))}
      </G>
    </IconCanvas>
  );
}
