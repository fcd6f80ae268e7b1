import { Image } from 'expo-image';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { extractImageKey, type ImageSource } from '#/core/images/imageSource';
import { useLoadingAgain } from '#/core/images/useLoadingAgain';

export interface Size {
  width: number;
  height: number;
}

export interface PictureProps {
  source: ImageSource;
  /** How it lies in a frame of another shape. */
  contentFit?: 'cover' | 'contain';
  blurRadius?: number;
  /** How long it takes to appear once it has come. */
  fadeMs?: number;
  /** Called with the size that the picture itself has. */
  onLoad?: (size: Size) => void;
  accessibilityLabel?: string;
  /** Its ground shows until the picture has come, and through it. */
  style?: StyleProp<ViewStyle>;
}

/** A picture that ships with the app, or one at an address. */
export function Picture({ source, fadeMs, onLoad, style, ...look }: PictureProps) {
  const picture = useRef<Image>(null);
  const key = extractImageKey(source, String(source));
  const onFailed = useLoadingAgain(key, () => {
    // Whether it works out is told by `onLoad` and `onError`.
    picture.current?.reloadAsync().catch(() => {});
  });

  return (
    // The ground is drawn here: on its way to Android's image view, the colour gets lost.
    <View style={style}>
      <Image
        {...look}
        ref={picture}
        source={source}
        // A recycled card must not show its former picture.
        recyclingKey={key}
        transition={fadeMs}
        onLoad={(event) => onLoad?.(event.source)}
        onError={onFailed}
        style={[StyleSheet.absoluteFill, { borderRadius: StyleSheet.flatten(style)?.borderRadius }]}
      />
    </View>
  );
}
