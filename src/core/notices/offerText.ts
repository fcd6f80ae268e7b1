import type { TranslationKey } from '#/core/texts/keys';
import { shareText } from '#/platform/share';
import { showNotice } from './noticeStore';

/** Opens the sheet for sharing. Where there is none, the text is copied and a notice says so. */
export async function offerText(text: string, notice: TranslationKey = 'Common.copied'): Promise<void> {
  if ((await shareText(text)) === 'copied') showNotice(notice);
}
