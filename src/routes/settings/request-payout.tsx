import { RoomToCome } from '#/shell/RoomToCome';

export default function RequestPayoutRoute() {
  return <RoomToCome name="Request payout" />;
}
