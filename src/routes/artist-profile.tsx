import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistProfileScreen() {
  return <RoomToCome name="Artist profile" hasTabBar />;
}
