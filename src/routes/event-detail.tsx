import { RoomToCome } from '#/shell/RoomToCome';

export default function EventDetailScreen() {
  return <RoomToCome name="Event detail" hasTabBar />;
}
