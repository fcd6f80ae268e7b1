const uncovers = new Set<() => void>();

/** For a thread in front: what lies over it goes when somebody presses on the alert of its newest message. */
export function onUncoverThread(uncover: () => void): () => void {
  uncovers.add(uncover);
  return () => {
    uncovers.delete(uncover);
  };
}

export function uncoverThread(): void {
  for (const uncover of uncovers) uncover();
}
