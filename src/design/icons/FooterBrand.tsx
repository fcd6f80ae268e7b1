import { palette } from '../tokens';
import { FullLogo } from './FullLogo';
import type { IconProps } from './iconProps';

/** The wordmark in small and in one colour, for the foot of a page. */
export function FooterBrand({ width = 88, height = 12, color = palette.white100, ...rest }: IconProps) {
  return <FullLogo {...rest} width={width} height={height} wordmarkColor={color} dotColor={color} />;
}
