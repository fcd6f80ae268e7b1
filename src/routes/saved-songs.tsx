import { RoomToCome } from '#/shell/RoomToCome';

export default function SavedSongsRoute() {
  return <RoomToCome name="Saved songs" hasTabBar />;
}
