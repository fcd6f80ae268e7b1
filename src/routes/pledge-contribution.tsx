import { RoomToCome } from '#/shell/RoomToCome';

export default function PledgeContributionRoute() {
  return <RoomToCome name="Pledge contribution" />;
}
