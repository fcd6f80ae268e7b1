export { PayoutMethodDetailsScreen as default } from '#/features/payments/payouts/setup/PayoutMethodDetailsScreen';
