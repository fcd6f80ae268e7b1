import { RoomToCome } from '#/shell/RoomToCome';

export default function FollowersRoute() {
  return <RoomToCome name="Followers" hasTabBar />;
}
