export { AppearanceSettingsPage as default } from '#/features/settings/screens/AppearanceSettingsPage';
