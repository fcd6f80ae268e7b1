import { randomUUID } from 'node:crypto';
import { checkFilledText, checkList, checkPrice } from '../checks';
import { fieldRefusal, refusal } from '../graphql/refusals';
import type { PitchQuestionInput } from '../graphql/resolvers.generated';
import { PITCH_CATEGORIES, type PitchCategory, type PitchQuestion } from './records';

/** The app knows both refusals by these words. */
export function checkTitle(typed: string): string {
  const title = typed.trim();
  if (title.length < 3) throw fieldRefusal('title', 'A title must have at least 3 characters.');
  if (title.length > 200) throw fieldRefusal('title', 'A title can have at most 200 characters.');
  return title;
}

export function checkCategory(named: string): PitchCategory {
  const category = PITCH_CATEGORIES.find((known) => known === named);
  if (!category) throw refusal('Please choose one of the categories.');
  return category;
}

export function checkHonorarium(amount: number | null | undefined): number | null {
  return amount ? checkPrice('the honorarium', amount, 10_000_000) : null;
}

/** An ended pitch can be changed without a new deadline. */
export function checkDeadline(endAt: string, held?: string): string {
  const moment = Date.parse(endAt);
  if (held && moment === Date.parse(held)) return held;
  if (!(moment > Date.now())) throw refusal('The deadline must lie ahead.');
  return new Date(moment).toISOString();
}

/** A question that was there keeps its id, to which answers belong. With other words it is another one. */
export function checkQuestions(
  asked: readonly PitchQuestionInput[] | null | undefined,
  held: readonly PitchQuestion[] = [],
): PitchQuestion[] {
  const heldTexts = new Map(held.map(({ id, question }) => [id, question]));
  return checkList('questions', asked ?? [], 50).map(({ id, question: typed, required }) => {
    const question = checkFilledText('a question', typed, 500);
    const isHeld = id && heldTexts.get(id) === question;
    // Each id once: `delete` tells whether it was still there.
    return { id: isHeld && heldTexts.delete(id) ? id : randomUUID(), question, required };
  });
}
