import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistAddPhoneScreen() {
  return <RoomToCome name="Artist add phone" />;
}
