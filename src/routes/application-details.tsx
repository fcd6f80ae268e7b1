import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function ApplicationDetailsRoute() {
  return <RoomToCome name="Application details" hasTabBar tab={BOTTOM_TABS.PROFILE} />;
}
