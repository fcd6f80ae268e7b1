import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistSubscriptionScreen() {
  return <RoomToCome name="Artist subscription" />;
}
