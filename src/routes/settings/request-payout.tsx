export { RequestPayoutScreen as default } from '#/features/payments/payouts/screens/RequestPayoutScreen';
