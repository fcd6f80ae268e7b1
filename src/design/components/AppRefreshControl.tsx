import { RefreshControl } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { type AppRefreshControlProps, useRefreshing, useRefreshOffset } from './refreshing';

/** Pull to refresh, for the `refreshControl` of any list. */
export function AppRefreshControl(props: AppRefreshControlProps) {
  const { refreshing, onRefresh, timeoutMs, ...rest } = props;
  const { colors } = useTheme().theme;
  const { isRefreshing, refresh } = useRefreshing(props);
  const offset = useRefreshOffset();
  const color = colors.textPrimary;

  // The list hands over its content and style among the other properties.
  return (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={color}
      colors={[color]}
      progressBackgroundColor={colors.raised}
      progressViewOffset={offset}
      {...rest}
    />
  );
}
