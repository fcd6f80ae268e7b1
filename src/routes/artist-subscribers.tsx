export { SubscribersScreen as default } from '#/features/artistProfile/screens/SubscribersScreen';
