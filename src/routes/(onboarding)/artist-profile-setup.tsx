import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistProfileSetupScreen() {
  return <RoomToCome name="Artist profile setup" />;
}
