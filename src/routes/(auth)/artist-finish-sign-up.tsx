export { ArtistFinishSignUpScreen as default } from '#/features/accounts/artistApplication/ArtistFinishSignUpScreen';
