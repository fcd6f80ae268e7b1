export { ArtistSignUpScreen as default } from '#/features/accounts/artistApplication/ArtistSignUpScreen';
