/*
 * Turns Firestore documents into the chat's own records, so that the code behind them needs no
 * Firestore types. Both exported mappers read the fields through fieldsOf, turn timestamps into
 * milliseconds and pass media and avatars through toFileAddress.
 */
import { type DocumentData, type QueryDocumentSnapshot, Timestamp } from 'firebase/firestore';
import { toFileAddress } from '#/core/api/fileAddress';
import { CHAT_SENDER, type ChatConversation, type ChatMedia, type ChatMessage } from './records';

type Document = QueryDocumentSnapshot<DocumentData>;

// A time that the server sets is still missing in what this phone has just written.
const fieldsOf = (document: Document) => document.data({ serverTimestamps: 'estimate' });
/**
 * Gives undefined for a missing or null time, and the caller picks the fallback: conversations use
 * 0, while a message keeps undefined.
 */
const toMs = (time: unknown) => (time instanceof Timestamp ? time.toMillis() : undefined);
const mapValues = <From, To>(map: Record<string, From> | undefined, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(map ?? {}).map(([id, value]) => [id, change(value)]));

/**
 * Absent maps become empty ones, so that readers can look up a participant without checking the
 * map first.
 */
export function toConversation(document: Document): ChatConversation {
  const fields = fieldsOf(document);
  const { lastMessage } = fields;
  return {
    id: document.id,
    participantIds: fields.participantIds ?? [],
    participantNames: fields.participantNames ?? {},
    participantAvatars: mapValues(fields.participantAvatars, toFileAddress),
    unreadCount: fields.unreadCount ?? {},
    updatedAt: toMs(fields.updatedAt) ?? 0,
    lastMessage: lastMessage
      ? { ...lastMessage, text: lastMessage.text ?? '', timestamp: toMs(lastMessage.timestamp) ?? 0 }
      : null,
    mutedBy: fields.mutedBy ?? {},
    mutedUntil: fields.mutedUntil ?? {},
    deletedFor: fields.deletedFor ?? {},
    clearedAt: mapValues(fields.clearedAt, (time) => toMs(time) ?? 0),
  };
}

/** As the participant with this id sees it. */
export function toChatMessage(document: Document, ownId: string): ChatMessage {
  const fields = fieldsOf(document);
  // The sender's id decides where there is one. The sender's type is asked only in documents
  // without an id.
  const isOwn = fields.senderId ? fields.senderId === ownId : fields.senderType === CHAT_SENDER.USER;
  const isRead = fields.read === true || fields.seen === true;
  const message = {
    id: document.id,
    sender: isOwn ? CHAT_SENDER.USER : CHAT_SENDER.ARTIST,
    createdAtMs: toMs(fields.timestamp),
    read: isRead,
    seen: isRead,
  };
  // Ends early so that the text, media, reaction and quote of an unsent message aren't passed on,
  // even if the document still holds them.
  if (fields.isUnsent) return { ...message, isUnsent: true };

  // In a reply, parentIsMine is meant from the writer's side. In the viewer's own message true
  // gives USER; in the other's message true gives ARTIST, and false gives USER, as the quoted
  // words are then the viewer's.
  const { replyTo } = fields;
  return {
    ...message,
    text: fields.text ?? undefined,
    media: toMedia(fields.media),
    reaction: fields.reaction ?? undefined,
    replyTo: replyTo
      ? {
          id: replyTo.id,
          sender: Boolean(replyTo.parentIsMine) === isOwn ? CHAT_SENDER.USER : CHAT_SENDER.ARTIST,
          text: replyTo.text ?? undefined,
          media: toMedia(replyTo.media),
        }
      : undefined,
  };
}

function toMedia(media: (ChatMedia & { uri?: string }) | null | undefined): ChatMedia | undefined {
  if (!media) return undefined;
  return {
    ...media,
    url: toFileAddress(media.url || media.uri || ''),
    images: media.images?.map(toFileAddress),
  };
}
