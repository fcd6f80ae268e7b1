export { PayoutAccountSetupScreen as default } from '#/features/payments/payouts/setup/PayoutAccountSetupScreen';
