export { AlbumDetailScreen as default } from '#/features/playback/albums/AlbumDetailScreen';
