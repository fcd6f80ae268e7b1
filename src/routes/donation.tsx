export { DonationScreen as default } from '#/features/payments/donations/screens/DonationScreen';
