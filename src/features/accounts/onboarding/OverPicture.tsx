import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';

/** Texts at the foot of a picture, which fades away above them: they can be read however high they are. */
export function OverPicture({ children, style, ...rest }: ViewProps) {
  const { background, backgroundClear } = useTheme().theme.colors;
  return (
    <View {...rest} style={style}>
      <LinearGradient colors={[backgroundClear, background]} style={styles.fade} />
      <View style={[StyleSheet.absoluteFill, { backgroundColor: background }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: 160, pointerEvents: 'none' },
});
