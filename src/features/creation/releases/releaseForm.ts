import { messageOf } from '#/core/api/messageOf';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import type { UploadWork } from '../uploads/uploadKind';

/** What songs and albums share: these texts have the same names in both. */
export type ReleaseNamespace = 'Feed.artistOwnerProfile.newSong' | 'Feed.artistOwnerProfile.newAlbum';

export interface ReleaseForm {
  title: string;
  mainArtist: string;
  genreId: string;
  isExclusive: boolean;
  /** A newly chosen one. */
  artwork: UploadAsset | null;
  /** Where the edited release's own one lies. */
  heldArtworkUrl: string | null;
}

export const EMPTY_RELEASE: ReleaseForm = {
  title: '',
  mainArtist: '',
  genreId: '',
  isExclusive: false,
  artwork: null,
  heldArtworkUrl: null,
};

/** Of the bar: a picture is small. */
export const ARTWORK_SHARE = 0.2;

/**
 * The key of a new artwork; nothing when there is none. What is new goes out without the artwork rather than not at
 * all. An edit, whose only change it may be, fails.
 */
export async function uploadArtwork({
  form: { artwork },
  itemId,
  onProgress,
}: UploadWork<ReleaseForm>): Promise<string | undefined> {
  if (!artwork) return;
  try {
    const { key } = await uploadPublicImageResult(artwork, (sent) => onProgress(sent * ARTWORK_SHARE));
    return key;
  } catch (error) {
    if (itemId) throw error;
    console.warn('A release goes out without its artwork', messageOf(error));
  }
}
