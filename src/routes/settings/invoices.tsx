export { InvoicesScreen as default } from '#/features/payments/history/screens/PaymentHistoryScreen';
