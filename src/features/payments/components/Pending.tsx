import type { UseQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';

interface PendingProps {
  query: Pick<UseQueryResult, 'isError' | 'isFetching' | 'refetch'>;
  errorText?: string;
  retryText?: string;
  loadingText?: string;
}

/** Stands where something will be, while it loads and when it can't be had. */
export function Pending({ query, errorText, retryText, loadingText }: PendingProps) {
  const t = useTranslation('');
  return (
    <View style={styles.box}>
      {query.isError ? (
        <>
          <Text align="center" role="alert">
            {errorText ?? t('MessagesSetup.error')}
          </Text>
          <Button
            title={retryText ?? t('SettingsPaymentHistory.retry')}
            variant="outline"
            size="sm"
            loading={query.isFetching}
            onPress={() => void query.refetch()}
          />
        </>
      ) : (
        <>
          <Loader />
          {loadingText && <Text align="center">{loadingText}</Text>}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s4, paddingVertical: spacing.s8 },
});
