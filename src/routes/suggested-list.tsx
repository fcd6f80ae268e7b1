import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function SuggestedListRoute() {
  return <RoomToCome name="Suggested list" hasTabBar tab={BOTTOM_TABS.CHATS} />;
}
