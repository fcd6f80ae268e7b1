import { RoomToCome } from '#/shell/RoomToCome';

export default function CompetitionDetailScreen() {
  return <RoomToCome name="Competition detail" />;
}
