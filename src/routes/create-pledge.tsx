import { RoomToCome } from '#/shell/RoomToCome';

export default function CreatePledgeRoute() {
  return <RoomToCome name="Create pledge" />;
}
