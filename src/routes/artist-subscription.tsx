export { ArtistSubscriptionScreen as default } from '#/features/payments/subscriptions/screens/ArtistSubscriptionScreen';
