import { RoomToCome } from '#/shell/RoomToCome';

export default function SettingsRoute() {
  return <RoomToCome name="Settings" />;
}
