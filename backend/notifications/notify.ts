// After the change is made: notify(context, brand.id, { by: artist, does: 'has applied for Summer tour', type: 'pitch',
// contentId: pitch.id, data: { pitchAction: 'applied', pitchId, pitchTitle, applicationId } });

import { randomUUID } from 'node:crypto';
import type { NotificationKind } from '../../src/features/notifications/records';
import type { Data } from '../docstore';
import type { RequestContext } from '../graphql/context';
import type { Profile } from '../profiles/records';

export interface News {
  /** Whose doing it is. */
  by: Profile;
  /** What they have done, as it goes on after their name. */
  does: string;
  type: NotificationKind;
  contentId?: string;
  /** What else belongs to the kind. */
  data?: Record<string, string | boolean | null | undefined>;
  /** What can be taken back and done again, such as a like, is told only once for one content, or one profile. */
  isOnce?: boolean;
}

export type Sources = Pick<RequestContext, 'database' | 'documents'>;

/** For the seed, which tells what was long ago. */
export interface Moment {
  at?: Date;
  isRead?: boolean;
}

/** Tells whoever owns the profile. Nobody is told of their own doings. */
export function notify(sources: Sources, toProfileId: string, news: News, moment?: Moment): void {
  notifyAll(sources, [toProfileId], news, moment);
}

/** In one step: everybody who is connected looks for news after each. */
export function notifyAll(
  { database, documents }: Sources,
  toProfileIds: string[],
  news: News,
  moment?: Moment,
): void {
  const { by, contentId, isOnce, type } = news;
  const written: Record<string, Data> = {};
  for (const profileId of toProfileIds) {
    const userId = database.profiles.get(profileId)?.userId;
    if (!userId || userId === by.userId) continue;
    const id = isOnce ? [type, by.id, userId, contentId ?? profileId].join('_') : randomUUID();
    const path = `notifications/${id}`;
    if (!documents.get(path)) written[path] = notificationOf(database, userId, news, moment);
  }
  if (Object.keys(written).length > 0) documents.setAll(written);
}

function notificationOf(
  database: Sources['database'],
  userId: string,
  { by, does, type, contentId, data }: News,
  { at = new Date(), isRead = false }: Moment = {},
): Data {
  const actor = by.fullName || by.username;
  return {
    userId,
    isActive: true,
    isRead,
    type,
    contentType: type.toUpperCase(),
    contentId,
    title: actor,
    message: `${actor} ${does}`,
    senderUserId: by.userId,
    sender: { id: by.userId, username: by.username, fullName: by.fullName, profileUrl: by.picture },
    data: {
      artistId: by.id,
      artistName: actor,
      actorName: actor,
      actorRole: database.users.get(by.userId)?.role,
      artistProfileUrl: by.picture,
      ...data,
    },
    createdAt: at,
    updatedAt: at,
  };
}
