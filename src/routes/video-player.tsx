import { RoomToCome } from '#/shell/RoomToCome';

export default function VideoPlayerScreen() {
  return <RoomToCome name="Video player" />;
}
