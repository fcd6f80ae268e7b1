import { create } from 'zustand';
import type { BottomTab } from '#/core/constants/tabs';
import { onPersonLeaves } from '#/core/session/personLeaves';

type UnreadTabs = Partial<Record<BottomTab, boolean>>;

/** The tabs that hold something the viewer hasn't seen. Who keeps what a tab shows tells it here. */
export const useUnreadTabs = create<UnreadTabs>()(() => ({}));

export function setTabUnread(tab: BottomTab, isUnread: boolean): void {
  // Each bar follows the store: what it holds already draws none of them.
  if (Boolean(useUnreadTabs.getState()[tab]) !== isUnread) useUnreadTabs.setState({ [tab]: isUnread });
}

onPersonLeaves(() => useUnreadTabs.setState({}, true));
