import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { spacing } from '#/design/tokens';
import type { LoadState } from '../loadState';

/** In place of a list that is on its way or has failed; else it says that there is nothing. */
export function ListPending({ state }: { state: LoadState }) {
  const t = useTranslation('Feed');
  return (
    <View style={styles.box}>
      {state.isLoading ? (
        <Loader />
      ) : state.isError ? (
        <TryAgain text={t('artistProfile.tabs.loadError')} retry={state.retry} />
      ) : (
        <Text variant="h5" align="center">
          {t('artistProfile.tabs.nothingHere')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s4, paddingHorizontal: spacing.s6, paddingVertical: spacing.s8 },
});
