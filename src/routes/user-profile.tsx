import { RoomToCome } from '#/shell/RoomToCome';

export default function UserProfileRoute() {
  return <RoomToCome name="User profile" />;
}
