import { RoomToCome } from '#/shell/RoomToCome';

export default function NotificationsSettingsPage() {
  return <RoomToCome name="Notifications" />;
}
