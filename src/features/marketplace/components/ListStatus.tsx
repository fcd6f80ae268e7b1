import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';

interface ListStatusProps {
  query: Pick<UseQueryResult, 'data' | 'isError' | 'isFetching' | 'isPlaceholderData' | 'refetch'>;
  emptyText: string;
}

/** In place of rows: on their way, failed, or none. */
export function ListStatus({ query, emptyText }: ListStatusProps) {
  const { textSecondary, border } = useTheme().theme.colors;
  // The rows of another choice say nothing of this one.
  const isUnknown = query.data === undefined || query.isPlaceholderData;
  if (isUnknown && query.isFetching) {
    return (
      <View style={styles.box}>
        <Loader />
      </View>
    );
  }
  if (isUnknown && query.isError) return <LoadFailure retry={() => void query.refetch()} />;
  return (
    <View style={[styles.box, styles.empty, { borderColor: border }]}>
      <Text align="center" color={textSecondary}>
        {emptyText}
      </Text>
    </View>
  );
}

/** Also below rows, when the next ones couldn't be had. */
export function LoadFailure({ retry }: { retry: () => void }) {
  const t = useTranslation('Marketplace');
  return <TryAgain text={t('loadError')} retry={retry} style={styles.box} />;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s4, paddingHorizontal: spacing.s6, paddingVertical: spacing.s8 },
  empty: { borderWidth: stroke.s2, borderStyle: 'dashed', borderRadius: radius.r6 },
});
