import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function BrandProfileScreen() {
  return <RoomToCome name="Brand profile" hasTabBar tab={BOTTOM_TABS.MARKETPLACE} />;
}
