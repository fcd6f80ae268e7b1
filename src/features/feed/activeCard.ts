import type { ViewToken } from '@shopify/flash-list';
import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';

interface ActiveCard {
  postId: string | null;
  /** False while another tab, a screen or the full player lies over the list. */
  isListInFront: boolean;
}

const NONE: ActiveCard = { postId: null, isListInFront: false };

/** Of the list around a card. A store, because a list that scrolls must not draw all its cards again. */
export const ActiveCardContext = createContext<StoreApi<ActiveCard>>(createStore(() => NONE));

/** Whether this is the one card of its list that plays its video and asks for its likes. */
export function useIsActiveCard(postId: string): boolean {
  return useStore(
    useContext(ActiveCardContext),
    (active) => active.isListInFront && active.postId === postId,
  );
}

/** The card that is active stays so while half of it is in view. Then the first such card follows. */
export function nextActiveCard(activeId: string | null, idsInView: readonly string[]): string | null {
  return idsInView.find((id) => id === activeId) ?? idsInView[0] ?? null;
}

/** So long a card must stay in view before it is active: none that only goes by asks for anything. */
const REST_MS = 250;

/** For a list of cards: `activeCard` goes into the context around it, `viewability` to the list itself. */
export function useActiveCard(isListInFront: boolean) {
  const [activeCard] = useState(() => createStore(() => ({ ...NONE, isListInFront })));
  useEffect(() => activeCard.setState({ isListInFront }), [activeCard, isListInFront]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const viewability = {
    // Waiting is up to us: the list would begin a timer with each step of a scroll.
    viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 0 },
    onViewableItemsChanged: ({ viewableItems }: { viewableItems: ViewToken<{ id: string }>[] }) => {
      // A list that has just become shorter still tells of rows that it no longer has.
      const idsInView = viewableItems.flatMap(({ item }) => (item as { id: string } | undefined)?.id ?? []);
      const activeId = activeCard.getState().postId;
      const nextId = nextActiveCard(activeId, idsInView);
      clearTimeout(timer.current);
      if (nextId === activeId) return;
      // What has left falls silent at once.
      activeCard.setState({ postId: null });
      timer.current = setTimeout(() => activeCard.setState({ postId: nextId }), REST_MS);
    },
  };
  return { activeCard, viewability };
}
