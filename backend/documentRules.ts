import { isDeepStrictEqual } from 'node:util';
import type { User } from './accounts/records';
import type { Database } from './database';
import type { Data, Rules } from './docstore';
import { profilesOf } from './profiles/ownership';

interface Sources {
  /** Null for a token that is missing, forged or expired. */
  userOf(token: string | null): User | null;
  database(): Database;
  documentAt(path: string): Data | null;
}

/**
 * Who may see and change which document. A conversation is its participants' only, and its messages follow it; a
 * notification is its addressee's. Only the back end sends messages and notifications.
 */
export function documentRules({ userOf, database, documentAt }: Sources): Rules<User> {
  const isParticipant = (user: User, ids: unknown) =>
    Array.isArray(ids) && profilesOf(database(), user).some(({ id }) => ids.includes(id));

  /** Clients look for a conversation before they begin it. Its id is made of the two participants'. */
  const isOwnConversation = (user: User, id: string, conversation: Data | null) =>
    isParticipant(user, conversation ? conversation.participantIds : id.split('_'));

  return {
    authorise: userOf,

    canQuery(user, path, isFor) {
      if (path === 'notifications') return isFor('userId', user.id);
      if (path === 'chats') {
        return profilesOf(database(), user).some(({ id }) => isFor('participantIds', id));
      }
      const [collection, id = ''] = path.split('/');
      return collection === 'chats' && isOwnConversation(user, id, documentAt(`chats/${id}`));
    },

    canRead(user, path, data) {
      const [collection, id = '', subcollection] = path.split('/');
      if (collection === 'notifications') return data?.userId === user.id;
      if (collection !== 'chats') return false;
      return isOwnConversation(user, id, subcollection ? documentAt(`chats/${id}`) : data);
    },

    canWrite(user, path, before, after) {
      const [collection, id = '', subcollection] = path.split('/');
      if (before && after && collection === 'notifications') {
        return before.userId === user.id && after.userId === user.id;
      }
      if (!after || collection !== 'chats') return false;
      if (!subcollection) {
        // Whoever began the conversation of two others would read along.
        const participantIds = before ? before.participantIds : id.split('_');
        return isParticipant(user, participantIds) && isDeepStrictEqual(after.participantIds, participantIds);
      }
      if (!before || !isOwnConversation(user, id, documentAt(`chats/${id}`))) return false;
      if (!isDeepStrictEqual(after.senderId, before.senderId)) return false;
      return isParticipant(user, [before.senderId]) || changesOnly(before, after, FIELDS_OF_THE_READER);
    },
  };
}

/** What somebody may change in a message that the other one wrote. */
const FIELDS_OF_THE_READER = ['reaction', 'read', 'seen'];

function changesOnly(before: Data, after: Data, names: string[]): boolean {
  return Object.keys({ ...before, ...after }).every(
    (name) => names.includes(name) || isDeepStrictEqual(before[name], after[name]),
  );
}
