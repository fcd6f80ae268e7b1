/** What a log may hold of an error: its message, never the object, which can carry a request with its token. */
export function messageOf(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
