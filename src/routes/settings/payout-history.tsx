import { RoomToCome } from '#/shell/RoomToCome';

export default function PayoutHistoryRoute() {
  return <RoomToCome name="Payout history" />;
}
