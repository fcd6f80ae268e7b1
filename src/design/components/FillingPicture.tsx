import { useTheme } from '../theme/ThemeProvider';
import { Picture, type PictureProps } from './Picture';

export type FillingPictureProps = Omit<PictureProps, 'accessibilityLabel' | 'style'>;

/** Fills its parent. Where it will cover all of it, a calm surface stands until it has come. */
export function FillingPicture({
  blurRadius = 0,
  contentFit = 'cover',
  fadeMs = 150,
  ...rest
}: FillingPictureProps) {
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
