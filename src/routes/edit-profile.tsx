import { RoomToCome } from '#/shell/RoomToCome';

export default function EditProfileRoute() {
  return <RoomToCome name="Edit profile" />;
}
