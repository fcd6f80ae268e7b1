import { isAnswerLost } from '#/core/api/onceSender';
import { onPersonLeaves } from '#/core/session/personLeaves';
import type { DmBundle } from './records';

/** By artist, the bundle that was ordered last: the next messages to write are what it gives. */
const orders = new Map<string, DmBundle>();

onPersonLeaves(() => orders.clear());

export async function rememberOrder<Answer>(
  artistId: string,
  bundle: DmBundle,
  answer: Promise<Answer>,
): Promise<Answer> {
  orders.set(artistId, bundle);
  return answer.catch((error: unknown) => {
    if (!isAnswerLost(error)) orders.delete(artistId);
    throw error;
  });
}

/** Once: it has given its messages. */
export function takeOrder(artistId: string): DmBundle | undefined {
  const bundle = orders.get(artistId);
  orders.delete(artistId);
  return bundle;
}
