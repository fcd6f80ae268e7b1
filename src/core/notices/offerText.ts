import { shareText } from '#/platform/share';
import { showNotice } from './noticeStore';

/** Opens the sheet for sharing. Where there is none, the text is copied and a notice says so. */
export async function offerText(text: string): Promise<void> {
  if ((await shareText(text)) === 'copied') showNotice('Feed.share.copied');
}
