import { RoomToCome } from '#/shell/RoomToCome';

export default function NotificationsScreen() {
  return <RoomToCome name="Notifications" />;
}
