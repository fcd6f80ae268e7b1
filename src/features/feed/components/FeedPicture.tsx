import { Image } from 'expo-image';
import type { ImageSource } from '#/core/images/imageSource';
import { useTheme } from '#/design/theme/ThemeProvider';

export interface Size {
  width: number;
  height: number;
}

export interface FeedPictureProps {
  source: ImageSource;
  blurRadius?: number;
  contentFit?: 'cover' | 'contain';
  /** How long it takes to appear once it has come. */
  fadeMs?: number;
  /** Called with the size that the picture itself has. */
  onLoad?: (size: Size) => void;
}

/** Fills its parent. Where it will cover all of it, a calm surface stands until it has come. */
export function FeedPicture({
  source,
  blurRadius = 0,
  contentFit = 'cover',
  fadeMs = 150,
  onLoad,
}: FeedPictureProps) {
  const { colors } = useTheme().theme;
  return (
    <Image
      source={source}
      // A recycled card must not show its former picture.
      recyclingKey={typeof source === 'number' ? String(source) : source.uri}
      blurRadius={blurRadius}
      contentFit={contentFit}
      transition={fadeMs}
      onLoad={(event) => onLoad?.(event.source)}
      style={{
        position: 'absolute',
        // A blurred picture fades towards its edges: they lie outside.
        inset: -2 * blurRadius,
        backgroundColor: contentFit === 'cover' ? colors.surfaceDisabled : undefined,
      }}
    />
  );
}
