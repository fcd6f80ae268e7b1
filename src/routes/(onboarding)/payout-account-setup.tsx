import { RoomToCome } from '#/shell/RoomToCome';

export default function PayoutAccountSetupScreen() {
  return <RoomToCome name="Payout account setup" />;
}
