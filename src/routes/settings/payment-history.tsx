export { PaymentHistoryScreen as default } from '#/features/payments/history/screens/PaymentHistoryScreen';
