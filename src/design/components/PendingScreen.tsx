/*
 * Shows a header with a way back, and below it the state of a query, centred on the theme's
 * background. The header lies outside `QueryState`, so it is there whatever the query's state.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { spacing } from '../tokens';
import { QueryState, type QueryStateProps } from './QueryState';
import { ScreenHeader } from './ScreenHeader';

/**
 * These types are taken from `QueryState`, to which everything but the title and `onBack` is
 * passed on, so a change there reaches the callers of this screen too.
 */
interface PendingScreenProps extends Pick<QueryStateProps, 'query' | 'errorText' | 'emptyText'> {
  title: string;
  onBack: () => void;
}

/** In place of a screen about one thing, while that isn't there. There is always a way back. */
export function PendingScreen({ title, onBack, ...state }: PendingScreenProps) {
  const { background } = useTheme().theme.colors;
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <View style={styles.middle}>
        <QueryState {...state} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.s6 },
});
