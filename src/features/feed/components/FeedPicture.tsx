import { Picture, type PictureProps } from '#/design/components/Picture';
import { useTheme } from '#/design/theme/ThemeProvider';

export type FeedPictureProps = Omit<PictureProps, 'accessibilityLabel' | 'style'>;

/** Fills its parent. Where it will cover all of it, a calm surface stands until it has come. */
export function FeedPicture({
  blurRadius = 0,
  contentFit = 'cover',
  fadeMs = 150,
  ...rest
}: FeedPictureProps) {
  const { colors } = useTheme().theme;
  return (
    <Picture
      {...rest}
      blurRadius={blurRadius}
      contentFit={contentFit}
      fadeMs={fadeMs}
      style={{
        position: 'absolute',
        // A blurred picture fades towards its edges: they lie outside.
        inset: -2 * blurRadius,
        backgroundColor: contentFit === 'cover' ? colors.surfaceDisabled : undefined,
      }}
    />
  );
}
