export { ArtistSignUpSuccessScreen as default } from '#/features/accounts/artistApplication/ArtistSignUpSuccessScreen';
