import { RoomToCome } from '#/shell/RoomToCome';

export default function PayoutMethodDetailsScreen() {
  return <RoomToCome name="Payout method details" />;
}
