import { RoomToCome } from '#/shell/RoomToCome';

export default function SubscriptionSetupScreen() {
  return <RoomToCome name="Subscription setup" />;
}
