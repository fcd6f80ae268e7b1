import { RoomToCome } from '#/shell/RoomToCome';

export default function BrowseByGenreScreen() {
  return <RoomToCome name="Browse by genre" hasTabBar />;
}
