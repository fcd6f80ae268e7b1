import { RoomToCome } from '#/shell/RoomToCome';

export default function DonationRoute() {
  return <RoomToCome name="Donation" />;
}
