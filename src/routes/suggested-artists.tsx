import { RoomToCome } from '#/shell/RoomToCome';

export default function SuggestedArtistsRoute() {
  return <RoomToCome name="Suggested artists" />;
}
