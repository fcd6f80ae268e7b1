export { SubscriptionSetupScreen as default } from '#/features/payments/subscriptions/screens/SubscriptionSetupScreen';
