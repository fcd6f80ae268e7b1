import { RoomToCome } from '#/shell/RoomToCome';

export default function PledgeDetailRoute() {
  return <RoomToCome name="Pledge detail" hasTabBar />;
}
