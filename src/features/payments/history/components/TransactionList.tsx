import type { UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSearch } from '#/core/search/useSearch';
import { QueryState } from '#/design/components/QueryState';
import { SearchInput } from '#/design/components/SearchInput';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { PaymentTransaction, TransactionListTexts, TransactionMonthGroup } from '../transactions';
import { PaymentTransactionRow } from './PaymentTransactionRow';
import { TransactionDetailsSheet } from './TransactionDetailsSheet';

interface TransactionListProps {
  title: string;
  t: TransactionListTexts;
  query: Pick<UseQueryResult, 'data' | 'isEnabled' | 'isError' | 'isFetching' | 'refetch'>;
  groups: TransactionMonthGroup[];
  /** Whether the rows tell an artist's name. */
  hasAccounts: boolean;
}

/** A page with what was paid, in groups, to be searched and looked at. */
export function TransactionList({ title, t, query, groups, hasAccounts }: TransactionListProps) {
  const { colors } = useTheme().theme;
  const [selected, select] = useState<PaymentTransaction | null>(null);
  const all = groups.flatMap(({ transactions }) => transactions);
  const { query: sought, setQuery, filteredItems } = useSearch(all, searchTextOf);
  const found = new Set(filteredItems);

  const content = () => {
    // Of people who are paid nothing, nothing is asked for.
    if (!query.data && query.isEnabled) return <QueryState query={query} errorText={t('error')} />;
    if (filteredItems.length === 0) {
      return (
        <Text align="center" color={colors.textSecondary} style={styles.notice}>
          {all.length > 0 ? t('noResults') : t('empty')}
        </Text>
      );
    }
    return groups.map((group) => {
      const shown = group.transactions.filter((transaction) => found.has(transaction));
      if (shown.length === 0) return null;
      return (
        <View key={group.key} style={styles.group}>
          <Text variant="pSemiBold" role="heading">
            {group.title}
          </Text>
          <View style={[styles.card, { backgroundColor: colors.raised }]}>
            {shown.map((transaction, index) => (
              <PaymentTransactionRow
                key={transaction.id}
                transaction={transaction}
                isLast={index === shown.length - 1}
                onPress={select}
              />
            ))}
          </View>
        </View>
      );
    });
  };

  return (
    <View style={styles.screen}>
      <SettingsSubPageLayout
        transparentContent
        title={title}
        content={
          <View style={styles.search}>
            <SearchInput value={sought} onChangeText={setQuery} placeholder={t('searchPlaceholder')} />
          </View>
        }
      >
        <View style={styles.groups}>{content()}</View>
      </SettingsSubPageLayout>
      <TransactionDetailsSheet
        transaction={selected}
        t={t}
        hasAccount={hasAccounts}
        onClose={() => select(null)}
      />
    </View>
  );
}

const searchTextOf = ({ title, accountName, date, amount, transactionId }: PaymentTransaction) =>
  [title, accountName, date, amount, transactionId].join(' ');

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { width: '100%', maxWidth: 632, alignSelf: 'center', padding: spacing.s4, paddingBottom: 0 },
  groups: { gap: spacing.s5 },
  group: { gap: spacing.s3 },
  card: { borderRadius: radius.r6 },
  notice: { paddingVertical: spacing.s8 },
});
