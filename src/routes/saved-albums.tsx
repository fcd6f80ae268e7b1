import { RoomToCome } from '#/shell/RoomToCome';

export default function SavedAlbumsRoute() {
  return <RoomToCome name="Saved albums" hasTabBar />;
}
