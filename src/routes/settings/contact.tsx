export { ContactPage as default } from '#/features/settings/screens/ContactPage';
