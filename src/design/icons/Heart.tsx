import { palette } from '../tokens';
import { HeartIcon } from './HeartIcon';
import { HeartRed } from './HeartRed';

interface HeartProps {
  isLiked: boolean;
  size: number;
  /** Of the line, while it isn't liked. */
  color: string;
  likedColor?: string;
}

/** Whether the viewer likes something. */
export function Heart({ isLiked, size, color, likedColor = palette.red100 }: HeartProps) {
  return isLiked ? (
    <HeartRed width={size} height={size} fill={likedColor} />
  ) : (
    <HeartIcon width={size} height={size} color={color} />
  );
}
