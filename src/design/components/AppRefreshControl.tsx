import { RefreshControl } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { palette } from '../tokens';
import { type AppRefreshControlProps, useRefreshing, useRefreshOffset } from './refreshing';

/** Pull to refresh, for the `refreshControl` of any list. */
export function AppRefreshControl(props: AppRefreshControlProps) {
  const { refreshing, onRefresh, timeoutMs, ...rest } = props;
  const { isDark } = useTheme();
  const { isRefreshing, refresh } = useRefreshing(props);
  const offset = useRefreshOffset();
  const color = isDark ? palette.white100 : palette.black800;

  // The list hands over its content and style among the other properties.
  return (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={color}
      colors={[color]}
      progressBackgroundColor={isDark ? palette.black800 : palette.white100}
      progressViewOffset={offset}
      {...rest}
    />
  );
}
