import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import type { FormStart } from '../useContentForm';

/** Stands where the form will be, while its item loads and when it can't be had. */
export function FormPending({ start }: { start: FormStart }) {
  const t = useTranslation('Feed');
  const tCommon = useTranslation('Common');
  return (
    <View style={styles.box}>
      {start.isFetching ? (
        <Loader />
      ) : (
        <>
          <Text align="center" accessibilityRole="alert">
            {start.error?.message ?? tCommon('itemGone')}
          </Text>
          {start.error && (
            <Button
              size="sm"
              variant="tertiary"
              title={t('loadError.retry')}
              onPress={() => void start.refetch()}
            />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
});
