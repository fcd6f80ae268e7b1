import { RoomToCome } from '#/shell/RoomToCome';

export default function MyPledgesRoute() {
  return <RoomToCome name="My pledges" hasTabBar />;
}
