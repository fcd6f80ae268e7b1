export { ArtistPostsScreen as default } from '#/features/artistProfile/lists/ArtistPostsScreen';
