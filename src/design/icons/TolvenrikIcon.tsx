import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';

/** The compact logo: the wordmark's first letter and its dot. */
export function TolvenrikIcon({
  wordmarkColor = palette.white100,
  dotColor = palette.orange500,
  ...rest
}: IconProps) {
  return (
    <IconCanvas {...rest} viewBox="0 0 223 172" defaultWidth={223} defaultHeight={172}>
      <Path
        d="M28 0H72.9V40.2H142.6V78.5H72.9V101.9A31.8 31.8 0 0 0 104.7 133.7H142.6V172H98.2A70.1 70.1 0 0 1 28 101.9V78.5H0V40.2H28Z"
        fill={wordmarkColor}
      />
      <Circle cx={187.9} cy={136.9} r={35.1} fill={dotColor} />
    </IconCanvas>
  );
}
