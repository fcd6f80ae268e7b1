import { Explore } from '#/features/explore/tab/Explore';

/** What it imports runs with the first visit, as metro.config.js says: nothing of it is on the first screen. */
export function ExploreTab() {
  return <Explore />;
}
