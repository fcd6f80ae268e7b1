import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function SubmitPitchRoute() {
  return <RoomToCome name="Submit pitch" hasTabBar tab={BOTTOM_TABS.MARKETPLACE} />;
}
