/*
 * Merges a competition's preview with its loaded detail into one set of values to show. Without a
 * detail each field comes from the preview or a default, so a screen can call it before loading
 * ends and again afterwards.
 */
import { getImageSource, type ImageSource } from '#/core/images/imageSource';
import type { CompetitionDetail, CompetitionPreview } from '../records';
import { formatCompetitionDeadline, isCompetitionDeadlinePassed } from '../timing';

const MAX_AVATARS = 5;

/** What is shown of a competition: as it has loaded, and until then as the screen before knew it. */
export function competitionView(preview: CompetitionPreview, detail: CompetitionDetail | null | undefined) {
  // An empty string falls back here too, whereas a loaded title that is empty stands, as ?? only
  // passes over null and undefined.
  const endDate = detail?.endDate || preview.endDate;
  const entries = detail?.entries ?? [];
  // An entrant without a picture gets the competition's own; where that is undefined too, the
  // filter below drops the gap.
  const avatars = entries.map(({ avatar }) => getImageSource(avatar) ?? preview.image);
  return {
    title: detail?.title ?? preview.title ?? '',
    shortInfo: detail?.shortInfo ?? preview.shortInfo,
    paragraphs: parseParagraphs(detail?.description || preview.description),
    deadline: formatCompetitionDeadline(endDate),
    isExpired: isCompetitionDeadlinePassed(endDate),
    image: getImageSource(detail?.imageUrl) ?? preview.image,
    videoUrl: detail?.videoUrl || null,
    audioUrl: detail?.audioUrl || null,
    entryCount: entries.length || (preview.entryCount ?? 0),
    avatars: (entries.length > 0 ? avatars : (preview.avatars ?? []))
      .filter((avatar): avatar is ImageSource => avatar !== undefined)
      .slice(0, MAX_AVATARS),
  };
}

/** The lines that say something. */
export function parseParagraphs(text: string | null | undefined): string[] {
  // A line of nothing but spaces trims to an empty string, which filter(Boolean) drops; null gives
  // an empty list.
  return (text ?? '')
    .split(/\r?\n/)
    .map((line) => line.trim())
    .filter(Boolean);
}
