import { RoomToCome } from '#/shell/RoomToCome';

export default function PaymentMethodsRoute() {
  return <RoomToCome name="Payment methods" />;
}
