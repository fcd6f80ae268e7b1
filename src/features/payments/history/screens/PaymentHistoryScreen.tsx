import { useTranslation } from '#/core/texts/I18nProvider';
import { TransactionList } from '../components/TransactionList';
import { usePaymentHistory } from '../queries';
import { groupPaymentsByMonth } from '../transactions';

/** What somebody has paid to artists. */
export function PaymentHistoryScreen() {
  return <Payments title={useTranslation('SettingsPaymentHistory')('title')} />;
}

/** The same, as artists find it beside their earnings. */
export function InvoicesScreen() {
  return <Payments title={useTranslation('SettingsEarningsAndPayouts')('invoices')} />;
}

function Payments({ title }: { title: string }) {
  const t = useTranslation('SettingsPaymentHistory');
  const history = usePaymentHistory();
  const groups = groupPaymentsByMonth(history.data ?? [], t);
  return <TransactionList title={title} t={t} query={history} groups={groups} hasAccounts />;
}
