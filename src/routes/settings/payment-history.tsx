import { RoomToCome } from '#/shell/RoomToCome';

export default function PaymentHistoryRoute() {
  return <RoomToCome name="Payment history" />;
}
