/*
 * Takes in reports about published things, chat messages and people met in a chat, and stores
 * them. Each mutation first checks that the subject can be reported by this caller, and then
 * `report` checks the reason and adds the record. The two chat mutations also keep the
 * conversation's id.
 */
import { randomUUID } from 'node:crypto';
import { requireContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { fieldRefusal, refusal } from '../graphql/refusals';
import type { MutationResolvers, ReportContentType } from '../graphql/resolvers.generated';
import { profilesOf } from '../profiles/ownership';

const LONGEST_REASON = 100;

export const reportMutations = {
  createReport(_, { input: { contentId, contentType, reason } }, context) {
    requireReportable(context, contentType, contentId);
    return report(context, contentId, reason);
  },

  createChatReport(_, { input: { conversationId, messageId, reason } }, context) {
    // Comes before the message lookup, so somebody outside the conversation doesn't learn whether
    // a message exists.
    requireConversation(context, conversationId);
    if (!context.documents.get(`chats/${conversationId}/messages/${messageId}`)) {
      throw refusal("This message doesn't exist any more.");
    }
    return report(context, messageId, reason, conversationId);
  },

  createChatProfileReport(_, { input: { conversationId, reportedProfileId, reason } }, context) {
    if (!requireConversation(context, conversationId).includes(reportedProfileId)) {
      throw refusal("This person isn't in the conversation.");
    }
    return report(context, reportedProfileId, reason, conversationId);
  },
} satisfies MutationResolvers;

function requireReportable(context: RequestContext, type: ReportContentType, id: string): void {
  const { comments, profiles } = context.database;
  // Comments and profiles are reported under the type POST as well, so their ids are tried before
  // the content itself.
  if (type === 'POST' && (comments.get(id) || profiles.get(id))) return;
  requireContent(context, type, id);
}

/** Answers with who takes part. Only they can report what happens in a conversation. */
function requireConversation({ database, documents, viewer }: RequestContext, id: string): string[] {
  const participants = documents.get(`chats/${id}`)?.participantIds;
  // A conversation that is missing or has no list of participants gives an empty list, which the
  // next check refuses.
  const ids = Array.isArray(participants) ? participants.map(String) : [];
  if (!profilesOf(database, viewer).some((profile) => ids.includes(profile.id))) {
    throw refusal("This conversation isn't yours.");
  }
  return ids;
}

function report(
  { database, viewer }: RequestContext,
  subjectId: string,
  reasons: string[],
  conversationId: string | null = null,
) {
  // The reasons come as a list, but it must hold exactly one, not blank and at most 100 characters
  // long, counted with any spaces around it.
  if (reasons.length !== 1 || reasons.some((reason) => !reason.trim() || reason.length > LONGEST_REASON)) {
    throw fieldRefusal('reason', 'Choose a reason.');
  }
  const createdAt = new Date().toISOString();
  database.reports.add({
    id: randomUUID(),
    userId: viewer.id,
    subjectId,
    conversationId,
    reasons,
    createdAt,
  });
  return { success: true, message: null };
}
