export { ArtistVideosScreen as default } from '#/features/artistProfile/lists/ArtistVideosScreen';
