export { PayoutsSetupScreen as default } from '#/features/payments/payouts/setup/PayoutsSetupScreen';
