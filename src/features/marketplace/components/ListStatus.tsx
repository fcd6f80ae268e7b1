/*
 * Says how a Marketplace list stands: ListStatus hands a query to QueryState in place of the rows,
 * and LoadFailure offers another try. Both use the same loadError text.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState, type QueryStateProps } from '#/design/components/QueryState';
import { TryAgain } from '#/design/components/TryAgain';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';

/** In place of rows. */
export function ListStatus(props: Pick<QueryStateProps, 'query' | 'emptyText'>) {
  const t = useTranslation('Marketplace');
  const { border } = useTheme().theme.colors;
  // The props are spread last and would win over what is set here, but their type admits only
  // query and emptyText.
  return (
    <QueryState errorText={t('loadError')} emptyStyle={[styles.empty, { borderColor: border }]} {...props} />
  );
}

/** Also below rows, when the next ones couldn't be had. */
export function LoadFailure({ retry }: { retry: () => void }) {
  const t = useTranslation('Marketplace');
  return <TryAgain text={t('loadError')} retry={retry} style={styles.failure} />;
}

const styles = StyleSheet.create({
  failure: { paddingHorizontal: spacing.s6, paddingVertical: spacing.s8 },
  empty: { borderWidth: stroke.s2, borderStyle: 'dashed', borderRadius: radius.r6 },
});
