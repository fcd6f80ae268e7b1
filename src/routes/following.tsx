import { RoomToCome } from '#/shell/RoomToCome';

export default function FollowingRoute() {
  return <RoomToCome name="Following" hasTabBar />;
}
