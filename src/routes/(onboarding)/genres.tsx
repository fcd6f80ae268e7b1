import { RoomToCome } from '#/shell/RoomToCome';

export default function GenreSelectionScreen() {
  return <RoomToCome name="Genres" />;
}
