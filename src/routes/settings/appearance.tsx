import { RoomToCome } from '#/shell/RoomToCome';

export default function AppearanceSettingsPage() {
  return <RoomToCome name="Appearance" />;
}
