import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistVideosScreen() {
  return <RoomToCome name="Artist videos" hasTabBar />;
}
