import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistSubscribersRoute() {
  return <RoomToCome name="Artist subscribers" hasTabBar />;
}
