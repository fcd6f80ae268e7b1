export { ArtistApplicationReceivedScreen as default } from '#/features/accounts/artistApplication/ArtistApplicationReceivedScreen';
