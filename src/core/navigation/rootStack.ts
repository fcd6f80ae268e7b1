/** The app's one stack of screens, as far as those below the shell need it. The root navigator provides it. */
export interface RootStack {
  /** Route names from the bottom up: "index", "(auth)/sign-up", "feed". */
  routeNames: () => string[];
  /** Leaves nothing but the account-kind choice. */
  resetToStart: () => void;
}

let current: RootStack | undefined;

export function provideRootStack(stack: RootStack): () => void {
  current = stack;
  return () => {
    if (current === stack) current = undefined;
  };
}

export function getRootStack(): RootStack | undefined {
  return current;
}
