export { NotificationsSettingsPage as default } from '#/features/settings/screens/NotificationsSettingsPage';
