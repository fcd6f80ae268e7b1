import { useTranslation } from '#/core/texts/I18nProvider';
import { usePayoutRequests } from '../../payouts/queries';
import { TransactionList } from '../components/TransactionList';
import { mapPayoutToTransaction } from '../transactions';

/** What an artist has asked for, and how far it has come. */
export function PayoutHistoryScreen() {
  const t = useTranslation('SettingsPayoutHistory');
  const requests = usePayoutRequests();
  const transactions = (requests.data ?? []).map((request) => mapPayoutToTransaction(request, t));
  const groups = transactions.length > 0 ? [{ key: 'payouts', title: t('title'), transactions }] : [];
  return <TransactionList title={t('title')} t={t} query={requests} groups={groups} hasAccounts={false} />;
}
