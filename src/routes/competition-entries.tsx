import { RoomToCome } from '#/shell/RoomToCome';

export default function CompetitionEntriesRoute() {
  return <RoomToCome name="Competition entries" hasTabBar />;
}
