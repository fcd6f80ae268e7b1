export { PersonalizeScreen as default } from '#/features/accounts/onboarding/PersonalizeScreen';
