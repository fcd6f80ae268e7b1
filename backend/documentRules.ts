import type { User } from './accounts/records';
import { changesOf, mayBegin, mayChangeConversation, mayChangeMessage } from './chat/conversationRules';
import { followTakenBack } from './chat/takenBack';
import type { Database } from './database';
import type { Data, DocumentStore, Rules } from './docstore';
import { profilesOf } from './profiles/ownership';
import type { Profile } from './profiles/records';

interface Sources extends Pick<Rules<User>, 'authorise' | 'faultOf'> {
  database(): Database;
  documents(): DocumentStore;
}

/**
 * Who may see and change which document. A conversation is its participants' only, and its messages follow it; a
 * notification is its addressee's. Only the back end sends messages and notifications.
 */
export function documentRules({ database, documents, ...others }: Sources): Rules<User> {
  /** The user's profile that takes part. Clients look for a conversation before they begin it: its id names both. */
  const participantIn = (user: User, id: string, conversation: Data | null): Profile | undefined => {
    const ids = conversation ? conversation.participantIds : id.split('_');
    return profilesOf(database(), user).find((profile) => Array.isArray(ids) && ids.includes(profile.id));
  };

  const documentAt = (path: string) => documents().get(path);

  return {
    ...others,
    onWritten: (paths) => followTakenBack(documents(), paths),

    canQuery(user, path, isFor) {
      if (path === 'notifications') return isFor('userId', user.id);
      if (path === 'chats') {
        // Clients ask by the user while there is no profile yet, and get nothing.
        return [user, ...profilesOf(database(), user)].some(({ id }) => isFor('participantIds', id));
      }
      const [collection, id = ''] = path.split('/');
      return collection === 'chats' && participantIn(user, id, documentAt(`chats/${id}`)) !== undefined;
    },

    canRead(user, path, data) {
      const [collection, id = '', subcollection] = path.split('/');
      if (collection === 'notifications') return data?.userId === user.id;
      if (collection !== 'chats') return false;
      return participantIn(user, id, subcollection ? documentAt(`chats/${id}`) : data) !== undefined;
    },

    canWrite(user, path, before, after, outcome) {
      const [collection, id = '', subcollection] = path.split('/');
      if (before && after && collection === 'notifications') {
        const isMark = (name: string) =>
          name === 'isRead' ? after.isRead === true : name === 'updatedAt' && after.updatedAt instanceof Date;
        return before.userId === user.id && changesOf(before, after).every(isMark);
      }
      if (!after || collection !== 'chats') return false;
      const own = participantIn(user, id, subcollection ? documentAt(`chats/${id}`) : before);
      if (!own) return false;
      if (subcollection) return before !== null && mayChangeMessage(own, before, after);
      return before
        ? mayChangeConversation(own, path, before, after, outcome)
        : mayBegin(database(), own, id.split('_'), after);
    },
  };
}
