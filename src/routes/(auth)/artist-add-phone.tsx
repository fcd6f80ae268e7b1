export { ArtistAddPhoneScreen as default } from '#/features/accounts/artistApplication/ArtistAddPhoneScreen';
