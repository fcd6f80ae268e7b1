import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { FillingPicture } from '#/design/components/FillingPicture';
import { LockIcon } from '#/design/icons/LockIcon';
import { palette } from '#/design/tokens';

interface LockedPictureProps {
  source: ImageSource;
  /** Of the lock, for the size of its picture. */
  lockSize: number;
  blurRadius?: number;
  isLocked: boolean;
}

/** Fills its parent, which clips it. What only subscribers get can't be made out. */
export function LockedPicture({ source, lockSize, blurRadius = 15, isLocked }: LockedPictureProps) {
  return (
    <>
      <FillingPicture source={source} blurRadius={isLocked ? blurRadius : 0} />
      {isLocked && (
        <View style={styles.lock}>
          <LockIcon width={lockSize} height={lockSize} color={palette.white100} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  lock: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha30,
    pointerEvents: 'none',
  },
});
