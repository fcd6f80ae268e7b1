import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function PitchDetailsRoute() {
  return <RoomToCome name="Pitch details" hasTabBar tab={BOTTOM_TABS.MARKETPLACE} />;
}
