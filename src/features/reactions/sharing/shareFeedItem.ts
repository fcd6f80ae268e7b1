import { getEnv } from '#/core/api/configuration';
import { POST_TYPE, POST_TYPE_ARTIST, type PostType } from '#/core/constants/postTypes';
import { showFailure } from '#/core/notices/noticeStore';
import { offerText } from '#/core/notices/offerText';

const WEB_SITE = 'https://tolvenrik.com';

interface SharedItem {
  id: string;
  /** Also "artist", for the profiles of artists and brands. */
  postType: PostType | typeof POST_TYPE_ARTIST;
  /** Of an event. */
  eventId?: string;
}

/** The item's page on the web. */
export function getFeedItemShareUrl({ id, postType, eventId }: SharedItem): string {
  const base = (getEnv('WEB_URL') ?? getEnv('SHARE_BASE_URL') ?? WEB_SITE).replace(/\/$/, '');
  switch (postType) {
    case POST_TYPE.VIDEO:
    case POST_TYPE.ALBUM:
    case POST_TYPE.COMPETITION:
      return `${base}/feed/${postType}/${id}`;
    case POST_TYPE_ARTIST:
      return `${base}/artist/${encodeURIComponent(id)}`;
    default:
      return eventId && postType === POST_TYPE.EVENT ? `${base}/event/${eventId}` : `${base}/post/${id}`;
  }
}

/** Ends when the sheet for sharing has closed. What goes wrong is shown, not thrown. */
export async function shareFeedItem({ authorName, ...item }: SharedItem & { authorName?: string }) {
  const url = getFeedItemShareUrl(item);
  try {
    await offerText(authorName ? `${authorName} on Tolvenrik\n${url}` : url, 'Feed.share.copied');
  } catch (error) {
    showFailure(error);
  }
}
