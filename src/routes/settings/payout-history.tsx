export { PayoutHistoryScreen as default } from '#/features/payments/history/screens/PayoutHistoryScreen';
