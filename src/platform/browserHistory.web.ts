import type { useNavigationContainerRef } from 'expo-router';
import * as routersOwn from 'expo-router/build/fork/createMemoryHistory';

type VisitedPages = ReturnType<typeof routersOwn.createMemoryHistory>;
type Page = NonNullable<ReturnType<VisitedPages['get']>>;

/** A browser that can't go somewhere says nothing. */
const PATIENCE_MS = 1000;

/**
 * The pages that this window has shown, for the router. The list that it brings along isn't told when somebody uses the
 * browser's own Back, and writes over the wrong page from then on. This one asks the browser where it is.
 */
function createVisitedPages(): VisitedPages {
  let pages: Page[] = [];
  let isOnItsWay = false;

  const currentId = (): string | undefined => window.history.state?.id;
  const find = () => pages.findIndex(({ id }) => id === currentId());
  const here = () => Math.max(find(), 0);

  return {
    get index() {
      return here();
    },
    get: (index) => pages[index],
    // Without an answer, the router goes back by as many pages as it has closed screens.
    backIndex: () => -1,
    push({ path, state }) {
      const page = { id: newId(), path, state };
      pages = [...pages.slice(0, here() + 1), page];
      window.history.pushState({ id: page.id }, '', path);
    },
    replace({ path, state }) {
      const page = { id: currentId() ?? newId(), path, state };
      // What lies around a page from before a reload is unknown.
      if (find() === -1) pages = [page];
      else pages[here()] = page;
      window.history.replaceState({ id: page.id }, '', path);
    },
    go(distance) {
      const from = here();
      const to = Math.min(Math.max(from + distance, 0), pages.length - 1);
      if (to === from) return;
      return new Promise((resolve) => {
        const arrive = () => {
          clearTimeout(patience);
          window.removeEventListener('popstate', arrive);
          isOnItsWay = false;
          resolve();
        };
        const patience = setTimeout(arrive, PATIENCE_MS);
        window.addEventListener('popstate', arrive);
        isOnItsWay = true;
        window.history.go(to - from);
      });
    },
    /** Tells of the ways that the person goes, not of those that `go` leads. */
    listen(tell) {
      const hear = () => {
        if (!isOnItsWay) tell();
      };
      window.addEventListener('popstate', hear);
      return () => window.removeEventListener('popstate', hear);
    },
  };
}

const newId = () => Math.random().toString(36).slice(2);

Object.assign(routersOwn, { createMemoryHistory: createVisitedPages });

/**
 * The router notes the screen with which a page begins before that has its name. Coming back to it, the browser would
 * open another one like it, without anything that was typed or open there. A change makes the router note it again.
 */
export function rememberFirstScreen(container: ReturnType<typeof useNavigationContainerRef>): void {
  container.resetRoot({ ...container.getRootState() });
}
