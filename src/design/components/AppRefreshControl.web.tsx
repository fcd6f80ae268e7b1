import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '../tokens';
import { type AppRefreshControlProps, useRefreshing, useRefreshOffset } from './refreshing';
import { Text } from './Text';

/** A browser has no pull gesture: a small button stands where the spinner would appear. */
export function AppRefreshControl(props: AppRefreshControlProps) {
  const { theme, isDark } = useTheme();
  const { isRefreshing, refresh } = useRefreshing(props);
  const offset = useRefreshOffset();
  const color = isDark ? palette.white100 : palette.black800;

  // The list hands over its content and style.
  return (
    <View style={props.style}>
      {props.children}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Refresh"
        accessibilityState={{ busy: isRefreshing }}
        disabled={isRefreshing}
        onPress={refresh}
        style={({ pressed }) => [
          styles.button,
          {
            top: props.progressViewOffset ?? offset,
            backgroundColor: isDark ? palette.black800 : palette.white100,
            borderColor: theme.colors.border,
            opacity: isRefreshing || pressed ? 1 : 0.6,
          },
        ]}
      >
        {isRefreshing ? <ActivityIndicator size="small" color={color} /> : <Text color={color}>↻</Text>}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: spacing.s7,
    height: spacing.s7,
    borderRadius: radius.full,
    borderWidth: stroke.s1,
  },
});
