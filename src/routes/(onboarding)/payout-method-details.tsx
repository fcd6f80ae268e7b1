export { PayoutMethodDetails as default } from '#/features/payments/payouts/setup/PayoutMethodDetails';
