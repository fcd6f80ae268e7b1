import type { DocumentStore } from '../docstore';
import type { Profile } from '../profiles/records';

/** By what both see each other in their lists of chats. */
export function shownInLists(people: Profile[]) {
  return {
    participantNames: Object.fromEntries(people.map((one) => [one.id, one.fullName || one.username])),
    participantAvatars: Object.fromEntries(people.map((one) => [one.id, one.picture ?? ''])),
  };
}

/** To be called when somebody has another name or picture. */
export function showInLists(documents: DocumentStore, profile: Profile): void {
  const own = shownInLists([profile]);
  const conversations = documents.query(
    'chats',
    ({ participantIds }) => (participantIds as string[] | undefined)?.includes(profile.id) === true,
  );
  documents.setAll(
    Object.fromEntries(
      conversations.map(({ path, data }) => [
        path,
        {
          ...data,
          participantNames: { ...(data.participantNames as object), ...own.participantNames },
          participantAvatars: { ...(data.participantAvatars as object), ...own.participantAvatars },
        },
      ]),
    ),
  );
}
