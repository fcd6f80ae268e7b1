import { RoomToCome } from '#/shell/RoomToCome';

export default function SavedPostsRoute() {
  return <RoomToCome name="Saved posts" hasTabBar />;
}
