import { RoomToCome } from '#/shell/RoomToCome';

export default function CompetitionEntryRoute() {
  return <RoomToCome name="Competition entry" hasTabBar />;
}
