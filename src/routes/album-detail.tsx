import { RoomToCome } from '#/shell/RoomToCome';

export default function AlbumDetailScreen() {
  return <RoomToCome name="Album detail" hasTabBar />;
}
