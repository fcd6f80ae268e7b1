export { SubscriptionsScreen as default } from '#/features/payments/subscriptions/screens/SubscriptionsScreen';
