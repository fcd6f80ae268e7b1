const lastOperation = new Map<string, Promise<unknown>>();

/** Operations on one entry run one after the other, in the order in which they were asked for. */
export function inOrder<Result>(key: string, operation: () => Promise<Result>): Promise<Result> {
  const previous = lastOperation.get(key) ?? Promise.resolve();
  const result = previous.then(operation, operation);
  lastOperation.set(key, result);
  return result;
}
