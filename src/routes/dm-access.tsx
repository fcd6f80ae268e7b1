import { BOTTOM_TABS } from '#/core/constants/tabs';
import { RoomToCome } from '#/shell/RoomToCome';

export default function DmAccessScreen() {
  return <RoomToCome name="Dm access" hasTabBar tab={BOTTOM_TABS.CHATS} />;
}
