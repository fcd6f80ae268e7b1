import { RoomToCome } from '#/shell/RoomToCome';

export default function MessagesSetupScreen() {
  return <RoomToCome name="Messages setup" />;
}
