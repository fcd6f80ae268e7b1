import { messageOf } from '#/core/api/messageOf';

/** `mayReturn`: they haven't signed out, their session has run out. */
type Clear = (userId: string, mayReturn: boolean) => void | Promise<void>;

const clearings = new Set<Clear>();
let departures = 0;

/**
 * Registers what forgets a person's data. It runs when the session's user changes from A to nobody or to B, not when
 * A arrives. What it does before its first `await` happens before anybody sees the new session.
 * What is stored goes by itself: core/constants/storageKeys.ts says which entries are a person's.
 */
export function onPersonLeaves(clear: Clear): () => void {
  clearings.add(clear);
  return () => clearings.delete(clear);
}

/** Runs all that is registered, whatever fails on the way. Rejects with the first failure once all have finished. */
export async function clearPersonsData(userId: string, mayReturn = false): Promise<void> {
  departures += 1;
  const failures: unknown[] = [];
  await Promise.all(
    Array.from(clearings, async (clear) => {
      try {
        await clear(userId, mayReturn);
      } catch (error) {
        console.error("A person's data could not be cleared", messageOf(error));
        failures.push(error);
      }
    }),
  );
  if (failures.length > 0) throw failures[0];
}

/**
 * For what takes time and must not reach the next person:
 * `const isStillHere = rememberPerson(); await …; if (!isStillHere()) return;`
 */
export function rememberPerson(): () => boolean {
  const before = departures;
  return () => departures === before;
}
