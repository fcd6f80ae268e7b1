import { RoomToCome } from '#/shell/RoomToCome';

export default function EarningsAndPayoutsRoute() {
  return <RoomToCome name="Earnings payouts" />;
}
