import { RoomToCome } from '#/shell/RoomToCome';

export default function SavedVideosRoute() {
  return <RoomToCome name="Saved videos" hasTabBar />;
}
