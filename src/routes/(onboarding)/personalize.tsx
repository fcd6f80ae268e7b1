import { RoomToCome } from '#/shell/RoomToCome';

export default function PersonalizeScreen() {
  return <RoomToCome name="Personalize" />;
}
