export { EarningsAndPayoutsScreen as default } from '#/features/payments/payouts/screens/EarningsAndPayoutsScreen';
