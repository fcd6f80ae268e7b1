import type { UseQueryResult } from '@tanstack/react-query';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { spacing } from '../tokens';
import { useAnnouncement } from './Announcement';
import { Loader } from './Loader';
import { Text } from './Text';
import { TryAgain } from './TryAgain';

type StateOfQuery = Pick<UseQueryResult, 'data' | 'isError' | 'isFetching'> & { isPlaceholderData?: boolean };

/**
 * What is there stays, also while a newer answer comes or fails. What belongs to another choice isn't there, nor is
 * the answer that there is nothing of that name, once it is asked for again.
 */
export function getQueryState({
  data,
  isPlaceholderData,
  isError,
  isFetching,
}: StateOfQuery): 'coming' | 'failed' | 'there' {
  if (data != null && !isPlaceholderData) return 'there';
  if (isFetching) return 'coming';
  return isError ? 'failed' : 'there';
}

export interface QueryStateProps {
  query: StateOfQuery & { refetch: () => unknown };
  errorText: string | undefined;
  retryText?: string;
  /** Below the spinner. */
  loadingText?: string;
  /** For an answer with nothing in it. Without it, what isn't there is on its way. */
  emptyText?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the box around `emptyText`, in addition. */
  emptyStyle?: StyleProp<ViewStyle>;
}

/** Stands in place of what was asked for while there is nothing to show: it is on its way, has failed, or is none. */
export function QueryState({
  query,
  errorText,
  retryText,
  loadingText,
  emptyText,
  style,
  emptyStyle,
}: QueryStateProps) {
  const { textSecondary } = useTheme().theme.colors;
  const state = getQueryState(query);
  useAnnouncement((state === 'there' && emptyText) || null);
  if (state === 'failed') {
    return (
      <TryAgain text={errorText} retryText={retryText} retry={query.refetch} style={[styles.box, style]} />
    );
  }
  if (state === 'there' && emptyText !== undefined) {
    return (
      <View style={[styles.box, style, emptyStyle]}>
        <Text align="center" color={textSecondary}>
          {emptyText}
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.box, style]}>
      <Loader />
      {loadingText && <Text align="center">{loadingText}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s4, paddingHorizontal: spacing.s6, paddingVertical: spacing.s8 },
});
