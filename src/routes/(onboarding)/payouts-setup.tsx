export { PayoutsSetup as default } from '#/features/payments/payouts/setup/PayoutsSetup';
