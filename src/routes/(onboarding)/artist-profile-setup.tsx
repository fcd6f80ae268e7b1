export { ArtistProfileSetupScreen as default } from '#/features/accounts/onboarding/artistProfileSetup/ArtistProfileSetupScreen';
