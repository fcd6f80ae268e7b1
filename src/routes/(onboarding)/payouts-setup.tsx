import { RoomToCome } from '#/shell/RoomToCome';

export default function PayoutsSetupScreen() {
  return <RoomToCome name="Payouts setup" />;
}
