import { RoomToCome } from '#/shell/RoomToCome';

export default function ContactPage() {
  return <RoomToCome name="Contact" />;
}
