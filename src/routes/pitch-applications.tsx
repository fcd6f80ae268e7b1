import { RoomToCome } from '#/shell/RoomToCome';

export default function PitchApplicationsRoute() {
  return <RoomToCome name="Pitch applications" />;
}
