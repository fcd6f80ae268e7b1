/*
 * Guards the steps of a pitch application. A status can move only from the one that FORMER names
 * as its predecessor, and a brand reaches an application only through a pitch of its own. The two
 * checks turn what was typed into what can be stored: a deadline as an ISO string, and answers
 * joined with the questions they belong to. Refusals are thrown, before moveTo has written
 * anything.
 */
import { checkList, checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { PitchAnswerInput } from '../graphql/resolvers.generated';
import { requireOwnPitch } from '../pitches/pitches';
import type { Pitch } from '../pitches/records';
import type { ApplicationStatus, PitchApplication } from './records';

/** The only status from which an application comes to each. All begin as submitted. */
const FORMER: Record<Exclude<ApplicationStatus, 'submitted'>, ApplicationStatus> = {
  shortlisted: 'submitted',
  rejected: 'submitted',
  invited: 'shortlisted',
  confirmed: 'invited',
  declined: 'invited',
  completed: 'confirmed',
};

/**
 * Changes the given record in place. Confirming twice is refused: after the first time the status
 * is 'confirmed', not the 'invited' that FORMER asks for.
 */
export function moveTo(application: PitchApplication, status: keyof typeof FORMER): void {
  if (application.status !== FORMER[status]) {
    throw refusal(`This application is ${application.status}: it can't become ${status}.`);
  }
  application.status = status;
  application.updatedAt = new Date().toISOString();
}

/** One to a pitch of the caller's brand. */
export function requireApplicationTo(
  context: RequestContext,
  { pitchId, applicationId }: { pitchId: string; applicationId: string },
) {
  const pitch = requireOwnPitch(context, pitchId);
  const application = context.database.pitchApplications.get(applicationId);
  // An unknown id and an application to a different pitch end in the same refusal, as neither
  // matches the pitch's id.
  if (application?.pitchId !== pitch.id) throw refusal("This application doesn't exist any more.");
  return { pitch, application };
}

export function checkInvitationDeadline(named: string): string {
  const moment = Date.parse(named);
  // The negated comparison also catches text that is no date: NaN > now is false. A plain `moment
  // <= Date.now()` would let it through to toISOString, which throws a RangeError.
  if (!(moment > Date.now())) throw refusal('The deadline for the answer must lie ahead.');
  return new Date(moment).toISOString();
}

/** With the questions of this moment: the brand may change them later. */
export function checkAnswers({ questions }: Pitch, given: readonly PitchAnswerInput[]) {
  const known = new Set(questions.map(({ id }) => id));
  // An answer to a question that has since been removed or reworded carries an id no longer known
  // here.
  if (checkList('answers', given, questions.length).some(({ questionId }) => !known.has(questionId))) {
    throw refusal('The questions have changed. Please load this page again.');
  }
  return questions.map(({ id, question, required }) => {
    // Runs over the pitch's questions, not the answers, so the result keeps the pitch's order. Of
    // two rows for one question the first counts.
    const answer = checkText('an answer', given.find((row) => row.questionId === id)?.answer ?? '', 5000);
    if (required && !answer) throw refusal('Please answer all required questions.');
    return { id, question, answer };
  });
}
