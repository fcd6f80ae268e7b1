import { RoomToCome } from '#/shell/RoomToCome';

export default function TermsPage() {
  return <RoomToCome name="Terms" />;
}
