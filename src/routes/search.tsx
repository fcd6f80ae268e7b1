import { RoomToCome } from '#/shell/RoomToCome';

export default function SearchScreen() {
  return <RoomToCome name="Search" />;
}
