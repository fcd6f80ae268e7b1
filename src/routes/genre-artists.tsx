import { RoomToCome } from '#/shell/RoomToCome';

export default function GenreArtistsRoute() {
  return <RoomToCome name="Genre artists" hasTabBar />;
}
