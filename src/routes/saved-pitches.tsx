import { RoomToCome } from '#/shell/RoomToCome';

export default function SavedPitchesRoute() {
  return <RoomToCome name="Saved pitches" hasTabBar />;
}
