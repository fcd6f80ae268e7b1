import { RoomToCome } from '#/shell/RoomToCome';

export default function EditCoverScreen() {
  return <RoomToCome name="Edit cover" />;
}
