import { RoomToCome } from '#/shell/RoomToCome';

export default function HelpCenterPage() {
  return <RoomToCome name="Help center" />;
}
