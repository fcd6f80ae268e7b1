import { onPersonLeaves } from '#/core/session/personLeaves';
import { API_ERROR_CODES, AppError } from './appError';

/** Answers with what is there of a request whose answer was lost, undefined when nothing is. */
export type FindArrived<Found = string> = () => Promise<Found | undefined>;

/** True when nobody knows whether the request was carried out. A 5xx may come from what stands before the server. */
export function isAnswerLost(error: unknown): error is AppError {
  if (!(error instanceof AppError)) return false;
  const { code, statusCode = 0 } = error;
  return code === API_ERROR_CODES.NETWORK || code === API_ERROR_CODES.TIMEOUT || statusCode >= 500;
}

/** `retry` of a mutation that may arrive twice, as the second takes the place of the first. */
export const onceMoreAfterLostAnswer = (failures: number, error: Error): boolean =>
  failures === 0 && isAnswerLost(error);

/** The answer was lost, and nobody could look whether the request was carried out, either. */
export class UnknownOutcome extends AppError {}

/**
 * For what must not be there twice: `const [once] = useState(createOnceSender)`, one for each form. When an answer is
 * lost, it looks at once whether the request has arrived after all. If nothing has, it looks again before the next try,
 * right before the request: some arrive late. `lost` are attempts of which is known from before.
 */
export function createOnceSender<Found = string>(lost: FindArrived<Found>[] = []) {
  const findArrived: FindArrived<Found> = async () => {
    for (const find of lost) {
      const found = await find();
      if (found !== undefined) return found;
    }
  };

  /**
   * The request is told what has arrived of an earlier try: it changes that, or leaves it as it is. Answers with
   * undefined when the request was carried out and only its answer is missing. Without a `find`, nobody can tell after a
   * lost answer: the person decides whether to send it again.
   */
  const send = async <Answer>(
    request: (arrived: Found | undefined) => Promise<Answer>,
    find: FindArrived<Found> | null,
  ): Promise<Answer | undefined> => {
    const arrived = await findArrived();
    try {
      const answer = await request(arrived);
      lost.length = 0;
      return answer;
    } catch (error) {
      if (!isAnswerLost(error)) throw error;
      if (!find) throw new UnknownOutcome(error);
      lost.push(find);
      const found = await find().catch(() => {
        throw new UnknownOutcome(error);
      });
      if (found === undefined) throw error;
      lost.length = 0;
    }
  };

  return { findArrived, send };
}

/** By what is wished for, and when that was last. */
const senders = new Map<string, { sender: OnceSender<never>; at: number }>();

onPersonLeaves(() => senders.clear());

/** So long after a try, the same wish is the next one: what has arrived of the former doesn't fulfil it. */
const SAME_WISH_MS = 10 * 60_000;

/** The one of a wish, such as "payout 10000 dkk": what it knows of lost answers outlives the form. */
export function onceSenderOf<Found = string>(wish: string): OnceSender<Found> {
  const known = senders.get(wish);
  const isSame = known && Date.now() - known.at < SAME_WISH_MS;
  const sender = isSame ? (known.sender as OnceSender<Found>) : createOnceSender<Found>();
  senders.set(wish, { sender: sender as OnceSender<never>, at: Date.now() });
  return sender;
}

export type OnceSender<Found = string> = ReturnType<typeof createOnceSender<Found>>;

/**
 * For what carries nothing unique, such as a file: it is the one that is the same and wasn't there before. To be called
 * before the request. `known` is all that was there, where that needn't be asked for. Null when that can't be read: what
 * guards against a second one mustn't stop the first.
 */
export async function findNew<Item extends { id: string }>(
  load: () => Promise<readonly Item[]>,
  isSame: (item: Item) => boolean,
  known?: readonly Item[],
): Promise<FindArrived<Item> | null> {
  const before = known ?? (await load().catch(() => null));
  if (!before) return null;
  const former = new Set(before.map(({ id }) => id));
  return async () => (await load()).find((item) => !former.has(item.id) && isSame(item));
}

/**
 * For a single step that shows in a record, such as a deletion: after a failure, the record tells whether it is done all
 * the same. Also after a refusal: an earlier press may have been faster.
 */
export async function sendAndCheck(
  request: () => Promise<unknown>,
  isDone: (error: unknown) => Promise<boolean>,
): Promise<void> {
  try {
    await request();
  } catch (error) {
    const hasArrived = await isDone(error).catch(() => {
      throw isAnswerLost(error) ? new UnknownOutcome(error) : error;
    });
    if (!hasArrived) throw error;
  }
}
