import { MONTH_NAMES } from '#/core/dates/calendar';
import { parseShownDate } from '#/core/dates/dateText';
import { formatPaymentAmount } from '#/core/money/amounts';
import type { TranslationKey } from '#/core/texts/keys';
import type { TranslationFunction } from '#/core/texts/translate';
import type { PayoutRequest } from '../payouts/records';
import type { PaymentRecord } from './records';

/** A payment or a payout as it is shown. */
export interface PaymentTransaction {
  id: string;
  /** Empty when there is none. */
  transactionId: string;
  title: string;
  /** The artist; of a payout, how far it has come. */
  accountName: string;
  date: string;
  time: string;
  amount: string;
}

export interface TransactionMonthGroup {
  key: string;
  title: string;
  transactions: PaymentTransaction[];
}

/** By what the server calls it. */
const KIND_TO_TITLE_KEY = new Map<string, 'artistDonation' | 'artistSubscription' | 'artistDm'>([
  ['donation', 'artistDonation'],
  ['artist_subscription', 'artistSubscription'],
  ['subscription', 'artistSubscription'],
  ['dm_subscription', 'artistDm'],
  ['dm', 'artistDm'],
]);

/** Also what goes by a name of which nothing is known. */
export const mayBeForMessages = ({ kind }: PaymentRecord): boolean =>
  (KIND_TO_TITLE_KEY.get(kind) ?? 'artistDm') === 'artistDm';

const MONTH_KEYS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

type HistoryTexts = TranslationFunction<'SettingsPaymentHistory'>;

/** What the lists of payments and of payouts both say, each in its words. */
export type TransactionListTexts = (
  key: TranslationKey<'SettingsPaymentHistory'> & TranslationKey<'SettingsPayoutHistory'>,
) => string;

export function mapPaymentRecordToTransaction(payment: PaymentRecord, t: HistoryTexts): PaymentTransaction {
  const moment = momentOf(payment);
  return {
    id: payment.id,
    transactionId: payment.transactionId ?? '',
    title: t(`types.${KIND_TO_TITLE_KEY.get(payment.kind) ?? 'artistDonation'}`),
    accountName: payment.artistName || 'Artist',
    date: formatPaymentDate(moment),
    time: formatPaymentTime(moment),
    amount: formatPaymentAmount(payment.amountInCents, payment.currency),
  };
}

/** Newest first. The months of this year go without the year. */
export function groupPaymentsByMonth(payments: PaymentRecord[], t: HistoryTexts): TransactionMonthGroup[] {
  const thisYear = new Date().getFullYear();
  const groups = new Map<string, TransactionMonthGroup>();
  const dated = payments.map((payment) => ({
    payment,
    date: parseShownDate(momentOf(payment)) ?? new Date(thisYear, 0),
  }));
  dated.sort((one, other) => other.date.getTime() - one.date.getTime());
  for (const { payment, date } of dated) {
    const [year, month] = [date.getFullYear(), date.getMonth()];
    const key = `${year}-${month}`;
    const name = t(`months.${MONTH_KEYS[month] ?? 'january'}`);
    const group = groups.get(key) ?? {
      key,
      title: year === thisYear ? name : `${name} ${year}`,
      transactions: [],
    };
    groups.set(key, group);
    group.transactions.push(mapPaymentRecordToTransaction(payment, t));
  }
  return Array.from(groups.values());
}

export function mapPayoutToTransaction(
  payout: PayoutRequest,
  t: TranslationFunction<'SettingsPayoutHistory'>,
): PaymentTransaction {
  const date = parseShownDate(payout.createdAt);
  return {
    id: payout.id,
    transactionId: payout.id,
    title: t('details.artistPayout'),
    accountName: t.withFallback(`statuses.${payout.status}`, payout.status),
    date: date?.toLocaleDateString() ?? payout.createdAt,
    time: date?.toLocaleString() ?? payout.createdAt,
    amount: formatPaymentAmount(payout.amountInCents, payout.currency),
  };
}

const momentOf = ({ paidAt, createdAt }: PaymentRecord) => paidAt || createdAt;

/** "2 May 2026", in both languages. */
export function formatPaymentDate(moment: string): string {
  const date = parseShownDate(moment);
  return date ? `${date.getDate()} ${MONTH_NAMES[date.getMonth()]} ${date.getFullYear()}` : moment;
}

/** "1:34pm 24.05.26" */
export function formatPaymentTime(moment: string): string {
  const date = parseShownDate(moment);
  if (!date) return moment;
  const twoDigits = (value: number) => String(value % 100).padStart(2, '0');
  const hours = date.getHours();
  const time = `${hours % 12 || 12}:${twoDigits(date.getMinutes())}${hours < 12 ? 'am' : 'pm'}`;
  return `${time} ${[date.getDate(), date.getMonth() + 1, date.getFullYear()].map(twoDigits).join('.')}`;
}
