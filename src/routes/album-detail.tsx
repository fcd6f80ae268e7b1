/*
 * Serves the album screen as a route, wrapped once by editable.
 */
import { AlbumDetailScreen } from '#/features/playback/albums/AlbumDetailScreen';
import { editable } from '#/shell/editable';

export default editable(AlbumDetailScreen);
