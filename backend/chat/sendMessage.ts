/*
 * Sends one direct message: it finds out who writes to whom, checks the content, stores message
 * and conversation together, and then takes one credit from a fan. Everything that can be refused
 * is refused before `documents.setAll`, so a refusal leaves neither a document nor a missing
 * credit behind. The message's id comes from the caller and makes a repeated call harmless.
 * `requireRecipient`, `checkMedia` and `quote` throw the refusals of their part, and `timeAfter`
 * keeps the order of the messages.
 */
import { checkCount, checkList, checkText } from '../checks';
import { isOpenToAll } from '../content/access';
import type { Data } from '../docstore';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { DmMediaInput, DmMessageInput } from '../graphql/resolvers.generated';
import { keyOfAddress } from '../media/addresses';
import { requireSessionProfile } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { findArtist, findCredits } from './credits';
import { shownInLists } from './participants';
import type { MessageMedia, StoredMessage } from './records';

const MAX_TEXT = 1000;
const MAX_PICTURES = 10;
/**
 * A day in seconds: 86400.
 */
const MAX_SECONDS = 24 * 60 * 60;
/** The id becomes a part of the document's path. */
const MESSAGE_ID = /^[\w-]{1,100}$/;

/** Stores the message, once. Answers how many the writer has left, or null when writing costs them nothing. */
export function sendMessage(
  context: RequestContext,
  recipientId: string,
  messageId: string,
  input: DmMessageInput,
): number | null {
  const { database, documents, viewer } = context;
  const writer = requireSessionProfile(context);
  const recipient = requireRecipient(context, writer, recipientId);
  const credits = viewer.role === 'fan' ? findCredits(database, viewer.id, recipient.id) : null;
  // A function, because `credits.remaining` goes down at the end: the same call answers the number
  // before and after. A fan without a row has 0, and whoever isn't a fan gets null, which passes
  // the check for 0 below.
  const remaining = () => (viewer.role === 'fan' ? (credits?.remaining ?? 0) : null);

  if (!MESSAGE_ID.test(messageId)) throw refusal('A message needs an id of letters and digits.');
  // Sorted, so that both sides arrive at the same chat whoever writes first.
  const participantIds = [writer.id, recipient.id].sort();
  const chat = `chats/${participantIds.join('_')}`;
  const path = `${chat}/messages/${messageId}`;
  const stored = documents.get(path);
  // A repeated call ends here, before the content and the credits are looked at. With one credit,
  // "a" answers 0, and "a" again answers 0 too. If the credits were checked first, the repeat
  // would be refused although its message is stored.
  if (stored?.senderId === writer.id) return remaining();
  if (stored) throw refusal('There is another message with this id.');

  // Text of nothing but blanks becomes null, so it counts as missing in the check below.
  const text = checkText('a message', input.text ?? '', MAX_TEXT) || null;
  const media = input.media ? checkMedia(context, input.media) : null;
  if (!text && !media) throw refusal('A message needs a text or a file.');
  // Looked for below this chat, so the id of a message in another conversation isn't found.
  const replyTo = input.replyToId ? quote(documents.get(`${chat}/messages/${input.replyToId}`)) : null;
  if (remaining() === 0) throw refusal('You have no messages left. Buy a DM bundle to write more.');

  // Null for the first message; the empty object lets the same code create the conversation and
  // extend it.
  const conversation = documents.get(chat) ?? {};
  const timestamp = timeAfter(conversation);
  const message: StoredMessage = {
    senderId: writer.id,
    text,
    media,
    timestamp,
    reaction: null,
    isUnsent: false,
    read: false,
    seen: false,
    replyTo: replyTo && {
      id: input.replyToId ?? '',
      parentIsMine: replyTo.senderId === writer.id,
      text: replyTo.text,
      media: replyTo.media,
    },
  };
  const both = [writer, recipient];
  // Missing in a new conversation. The writer's own count is kept below, since the spread comes
  // after the 0: { A: 2, B: 3 } becomes { A: 2, B: 4 } when A writes, and a new chat starts with {
  // A: 0, B: 1 }.
  const unreadCount = (conversation.unreadCount ?? {}) as Record<string, number>;
  // One call for both, so that the list's preview and count go with the message. `createdAt`
  // stands before the spread, so the first one stays; what stands after it is replaced each time.
  documents.setAll({
    [path]: { ...message },
    [chat]: {
      createdAt: timestamp,
      ...conversation,
      id: participantIds.join('_'),
      participantIds,
      ...shownInLists(both),
      unreadCount: { [writer.id]: 0, ...unreadCount, [recipient.id]: (unreadCount[recipient.id] ?? 0) + 1 },
      updatedAt: timestamp,
      lastMessage: { text, timestamp, senderId: writer.id },
    },
  });
  // After storing: if that throws, nothing has been paid.
  if (credits) credits.remaining -= 1;
  return remaining();
}

function requireRecipient({ database, viewer }: RequestContext, writer: Profile, id: string): Profile {
  const profile = database.profiles.get(id);
  // Compares accounts, not profiles: somebody with two profiles can't write from one to the other
  // either. It comes before the approval, so an own profile that isn't approved gets this answer.
  if (profile?.userId === viewer.id) throw refusal('You cannot write to yourself.');
  if (!profile?.isApproved) throw refusal("This profile doesn't exist.");
  // Artists are written to by everybody, and write to everybody.
  if (!findArtist(database, writer.id) && !findArtist(database, id)) {
    throw refusal('You can only write to artists.');
  }
  return profile;
}

/** Pictures and recordings that were uploaded for messages, and those that are passed on from another one. */
function checkMedia(context: RequestContext, { type, url, duration, images }: DmMediaInput): MessageMedia {
  // Both conditions are needed: the file has to exist, and it must be one that everybody may open.
  // Otherwise a message could pass on a song that is for subscribers.
  const keyOf = (address: string) => {
    const key = keyOfAddress(address.trim(), context.origin);
    if (context.objects.get(key) && isOpenToAll(context.database, key)) return key;
    throw refusal("This file isn't in our store. Please choose it again.");
  };
  return {
    type,
    url: keyOf(url),
    duration:
      duration == null ? null : checkCount('the length of a recording', Math.round(duration), MAX_SECONDS),
    images: images ? checkList('pictures in a message', images, MAX_PICTURES).map(keyOf) : null,
  };
}

/**
 * The answer keeps its own copy of text and media. That is why `followTakenBack` has to empty it
 * when the quoted message is taken back.
 */
function quote(message: Data | null) {
  if (!message) throw refusal('The message that you answer is gone.');
  return message as Pick<StoredMessage, 'senderId' | 'text' | 'media'>;
}

/** Messages are ordered by time: no two of a conversation have the same. */
function timeAfter({ lastMessage }: Data): Date {
  // At least a millisecond after the last message, even if the clock stands still or goes back:
  // with the last at 5000 and the clock at 4990, the new one gets 5001. Without a last message it
  // is the current time.
  const last = (lastMessage as { timestamp?: Date } | null)?.timestamp?.getTime() ?? 0;
  return new Date(Math.max(Date.now(), last + 1));
}
