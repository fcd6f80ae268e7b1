import { StyleSheet, View } from 'react-native';
import { explain } from '#/core/api/explain';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import type { FormStart } from '../useContentForm';

/** Stands where the form will be, while its item loads and when it can't be had. */
export function FormPending({ start }: { start: FormStart }) {
  const t = useTranslation('Common');
  return (
    <View style={styles.middle}>
      <QueryState
        query={start}
        errorText={start.error ? explain(start.error) : undefined}
        emptyText={t('itemGone')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } });
