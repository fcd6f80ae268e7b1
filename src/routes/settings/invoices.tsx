import { RoomToCome } from '#/shell/RoomToCome';

export default function InvoicesRoute() {
  return <RoomToCome name="Invoices" />;
}
