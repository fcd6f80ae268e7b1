export { NotificationsScreen as default } from '#/features/accounts/onboarding/NotificationsScreen';
