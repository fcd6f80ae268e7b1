import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistPostsScreen() {
  return <RoomToCome name="Artist posts" hasTabBar />;
}
