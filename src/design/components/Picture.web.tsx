import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { extractImageKey } from '#/core/images/imageSource';
import { useLoadingAgain } from '#/core/images/useLoadingAgain';
import type { PictureProps } from './Picture';

/**
 * The phone's package has a browser view too, but it makes new elements for every picture, and lists stutter. This one
 * keeps its element.
 */
export function Picture({
  source,
  contentFit = 'cover',
  blurRadius = 0,
  fadeMs = 0,
  onLoad,
  accessibilityLabel = '',
  style,
}: PictureProps) {
  // In a browser, pictures that ship with the app have an address too.
  const address = extractImageKey(source, '');
  const picture = useRef<HTMLImageElement>(null);
  const loadedAddress = useRef<string | null>(null);
  const onFailed = useLoadingAgain(address, () => {
    if (picture.current) picture.current.src = address;
  });

  // A recycled card must not show its former picture. One that is there stays when its screen was only hidden.
  useLayoutEffect(() => {
    if (loadedAddress.current === address) return;
    picture.current?.style.setProperty('transition', 'none');
    picture.current?.style.setProperty('opacity', '0');
  }, [address]);

  return (
    <View style={[styles.frame, style]}>
      <img
        ref={picture}
        src={address}
        alt={accessibilityLabel}
        // A mouse would pull out the picture instead of moving what it lies in.
        draggable={false}
        onError={onFailed}
        onLoad={({ currentTarget }) => {
          // The former picture can still be announced while the next one is on its way.
          if (!currentTarget.complete) return;
          loadedAddress.current = address;
          currentTarget.style.transition = `opacity ${fadeMs}ms`;
          currentTarget.style.opacity = '1';
          onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
        }}
        style={{
          position: 'absolute',
          width: '100%',
          height: '100%',
          objectFit: contentFit,
          filter: blurRadius > 0 ? `blur(${blurRadius}px)` : undefined,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
