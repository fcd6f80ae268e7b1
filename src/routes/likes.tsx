import { RoomToCome } from '#/shell/RoomToCome';

export default function LikesRoute() {
  return <RoomToCome name="Likes" />;
}
