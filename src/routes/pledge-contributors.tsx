import { RoomToCome } from '#/shell/RoomToCome';

export default function PledgeContributorsRoute() {
  return <RoomToCome name="Pledge contributors" />;
}
