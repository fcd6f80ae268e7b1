export { PayoutAccountSetup as default } from '#/features/payments/payouts/setup/PayoutAccountSetup';
