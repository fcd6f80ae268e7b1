import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistApplicationReceivedScreen() {
  return <RoomToCome name="Artist application received" />;
}
