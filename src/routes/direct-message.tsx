import { RoomToCome } from '#/shell/RoomToCome';

export default function DirectMessageScreen() {
  return <RoomToCome name="Direct message" />;
}
