import { StyleSheet, View } from 'react-native';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { palette, radius } from '#/design/tokens';

/** Over the cover of a video that stands still. */
export function PlaySign() {
  return (
    <View style={styles.sign}>
      <PlayIcon width={20} height={22} color={palette.white100} />
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.blackAlpha50,
  },
});
