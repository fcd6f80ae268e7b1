import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource, type ImageSource } from '#/core/images/imageSource';
import {
  COMPETITION_ENTRY_METHODS,
  type CompetitionCardItem,
  type CompetitionEntry,
  type CompetitionEntryRow,
  type CompetitionSummary,
  type EntryKind,
} from './records';

/** `image` stands for the competition, which has none in lists, and for whoever has no picture. */
export function mapCompetitionListItemToUI(
  { id, title, endDate, isExclusive, participants }: CompetitionSummary,
  image: ImageSource,
  { lockExclusive = false } = {},
): CompetitionCardItem {
  const avatars = (participants ?? []).map(({ avatar }) => getImageSource(avatar) ?? image);
  return {
    id,
    title,
    endDate,
    image,
    avatars,
    entryCount: avatars.length,
    hasStar: isExclusive,
    isLocked: lockExclusive && isExclusive,
  };
}

export function mapApiCompetitionEntryToUI(entry: CompetitionEntry): CompetitionEntryRow {
  const { id, profileId, fullName, username, imageUrl } = entry;
  const avatar = artistPicture(entry.profileUrl);
  const mediaType = entryKindOf(entry);
  return {
    id,
    rank: entry.serialNo,
    user: {
      id: profileId || id,
      profileId: profileId || undefined,
      name: fullName ?? username ?? 'Participant',
      username: username ?? undefined,
      avatar,
    },
    votesCount: entry.clapsCount,
    commentsCount: entry.commentsCount,
    mediaType,
    thumbnail: getImageSource(imageUrl) ?? (mediaType === 'photo' ? avatar : null),
  };
}

export function entryKindOf({
  videoUrl,
  audioUrl,
}: Pick<CompetitionEntry, 'videoUrl' | 'audioUrl'>): EntryKind {
  if (videoUrl) return 'video';
  return audioUrl ? 'audio' : 'photo';
}

/** Kinds that this version of the app doesn't know are left out. */
export function toFormEntryMethods(methods: readonly string[] | null | undefined): EntryKind[] {
  return (methods ?? []).flatMap(
    (method) => COMPETITION_ENTRY_METHODS.find((known) => known === method.toLowerCase()) ?? [],
  );
}
