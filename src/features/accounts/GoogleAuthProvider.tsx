import type { ReactNode } from 'react';

/** Google sign-in for the screens inside. It asks the back end, so it lies inside the API client's provider. */
export function GoogleAuthProvider({ children }: { children: ReactNode }) {
  return children;
}
