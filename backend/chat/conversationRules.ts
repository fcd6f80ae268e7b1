import { isDeepStrictEqual } from 'node:util';
import type { Database } from '../database';
import type { Data, Outcome } from '../docstore';
import { isArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { previewOf } from './preview';

/**
 * What a participant may write into a conversation. Messages come from the back end alone; of what it has stored,
 * each changes their own side only, and takes back what they have written themselves.
 */

/** A phone's clock may be wrong by so much. A conversation shan't stand first in a list for longer. */
const CLOCK_ERROR_MS = 5 * 60 * 1000;
/** Anything else would be a message that nobody has paid for. */
const ONE_EMOJI = /^\p{RGI_Emoji}$/v;

/** What a message that was taken back has no more. */
const CONTENTS = ['text', 'media', 'reaction', 'replyTo'];

const isBoolean = (value: unknown) => typeof value === 'boolean';
const isEmoji = (value: unknown) => typeof value === 'string' && ONE_EMOJI.test(value);

/** The maps by participant, with what each may write under their own id. */
const OWN_ENTRIES: Record<string, (value: unknown) => boolean> = {
  unreadCount: (value) => value === 0,
  pinnedBy: isBoolean,
  mutedBy: isBoolean,
  mutedUntil: (value) => value === null || typeof value === 'number',
  deletedFor: isBoolean,
  clearedAt: (value) => value instanceof Date,
};

/**
 * An empty conversation, between an artist and somebody else who are both let in. The other one's list shows who began
 * it, by the name and the picture in here: so the name must be right, and the picture comes with the first message. A
 * fan pays to be read, and begins with a message.
 */
export function mayBegin(database: Database, own: Profile, participantIds: string[], data: Data): boolean {
  const profiles = participantIds.map((id) => database.profiles.get(id));
  const [first, second] = profiles;
  if (profiles.length !== 2 || !first?.isApproved || !second?.isApproved) return false;
  if (database.users.get(own.userId)?.role === 'fan') return false;
  if (first.userId === second.userId || first.id > second.id) return false;
  if (!isArtist(database, first) && !isArtist(database, second)) return false;

  const eachIs = (fits: (value: unknown, isOwn: boolean) => boolean) => (map: unknown) =>
    isMap(map) &&
    Object.entries(map).every(([id, value]) => participantIds.includes(id) && fits(value, id === own.id));
  const fields: Record<string, (value: unknown) => boolean> = {
    id: (value) => value === participantIds.join('_'),
    participantIds: (value) => isDeepStrictEqual(value, participantIds),
    participantNames: (names) =>
      isMap(names) &&
      [own.fullName, own.username].some((known) => known !== '' && known === names[own.id]) &&
      eachIs(isShortText)(names),
    participantAvatars: eachIs((picture, isOwn) => (isOwn ? picture === '' : isShortText(picture))),
    unreadCount: eachIs((count) => count === 0),
    lastMessage: (value) => value === null,
    createdAt: isAboutNow,
    updatedAt: isAboutNow,
  };
  return (
    ['participantIds', 'participantNames', 'unreadCount'].every((name) => name in data) &&
    Object.entries(data).every(([name, value]) => Object.hasOwn(fields, name) && fields[name]?.(value))
  );
}

/** Each changes only the own entries, and the preview when a message has been taken back. */
export function mayChangeConversation(
  own: Profile,
  path: string,
  before: Data,
  after: Data,
  outcome: Outcome,
) {
  return changesOf(before, after).every((name) => {
    if (name === 'lastMessage') return isDeepStrictEqual(after.lastMessage, previewOf(path, outcome));
    const [former = {}, entries] = [before[name], after[name]];
    if (!Object.hasOwn(OWN_ENTRIES, name) || !isMap(former) || !isMap(entries)) return false;
    return changesOf(former, entries).every((id) => id === own.id && OWN_ENTRIES[name]?.(entries[id]));
  });
}

/** Both react. The reader marks as read, and the writer takes back: nobody changes words. */
export function mayChangeMessage(own: Profile, before: Data, after: Data): boolean {
  const changes = changesOf(before, after);
  if (before.senderId === own.id && after.isUnsent === true) {
    const isEmpty = CONTENTS.every((name) => after[name] == null);
    return isEmpty && changes.every((name) => name === 'isUnsent' || CONTENTS.includes(name));
  }
  return changes.every((name) => {
    if (name === 'reaction') return after.reaction === null || isEmoji(after.reaction);
    return (name === 'read' || name === 'seen') && after[name] === true && before.senderId !== own.id;
  });
}

/** The names of the fields that differ. */
export function changesOf(before: Data, after: Data): string[] {
  const names = Object.keys({ ...before, ...after });
  return names.filter((name) => !isDeepStrictEqual(before[name], after[name]));
}

function isMap(value: unknown): value is Data {
  return Object.prototype.toString.call(value) === '[object Object]';
}

function isShortText(value: unknown): boolean {
  return typeof value === 'string' && value.length <= 500;
}

function isAboutNow(value: unknown): boolean {
  return value instanceof Date && Math.abs(value.getTime() - Date.now()) < CLOCK_ERROR_MS;
}
