import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Picture, type Size } from '#/design/components/Picture';
import { palette, spacing } from '#/design/tokens';
import type { useFramedPicture } from './useFramedPicture';

interface CropFrameProps {
  uri: string;
  frame: Size;
  framed: ReturnType<typeof useFramedPicture>;
  /** Drawn behind the picture. */
  backdrop?: ReactNode;
  /** Drawn over the picture; it must take no touches. */
  children?: ReactNode;
}

/** The window through which the picture is seen, whatever the theme on a dark ground. */
export function CropFrame({ uri, frame, framed, backdrop, children }: CropFrameProps) {
  const t = useTranslation('EditProfile');
  if (framed.isUnreadable) {
    return (
      <View style={[styles.frame, frame]}>
        <Announcement color={palette.white100} align="center" style={styles.message}>
          {t('photoUnreadable')}
        </Announcement>
      </View>
    );
  }
  return (
    <View style={[styles.frame, frame]}>
      {framed.isReady ? (
        <>
          {backdrop}
          <GestureDetector gesture={framed.gesture}>
            <Animated.View testID="cropped-picture" collapsable={false} style={framed.pictureStyle}>
              <Picture source={{ uri }} style={StyleSheet.absoluteFill} />
            </Animated.View>
          </GestureDetector>
        </>
      ) : (
        <ActivityIndicator color={palette.white100} />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.black800,
  },
  message: { paddingHorizontal: spacing.s6 },
});
