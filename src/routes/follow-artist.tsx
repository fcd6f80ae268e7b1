import { RoomToCome } from '#/shell/RoomToCome';

export default function FollowArtistScreen() {
  return <RoomToCome name="Follow artist" />;
}
