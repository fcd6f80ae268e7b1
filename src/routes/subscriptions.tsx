import { RoomToCome } from '#/shell/RoomToCome';

export default function SubscriptionsRoute() {
  return <RoomToCome name="Subscriptions" hasTabBar />;
}
