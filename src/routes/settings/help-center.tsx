export { HelpCenterPage as default } from '#/features/settings/screens/HelpCenterPage';
