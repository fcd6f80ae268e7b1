import { graphqlRequest } from '#/core/api/graphql';
import { requireProfileId } from '#/features/profiles/service';
import { GET_LIBRARY_PITCHES_QUERY, MY_LIBRARY_COUNTS_QUERY } from './documents';
import type { LibraryCounts, LibraryPitch } from './records';

/** Only one's own library can be asked for. */
export async function getMyLibraryCounts(profileId?: string | null): Promise<LibraryCounts> {
  const id = await requireProfileId(profileId);
  return (await graphqlRequest(MY_LIBRARY_COUNTS_QUERY, { profileId: id })).myLibraryCounts.counts;
}

/** Last saved first. */
export async function getLibraryPitches(profileId?: string | null): Promise<LibraryPitch[]> {
  const id = await requireProfileId(profileId);
  return (await graphqlRequest(GET_LIBRARY_PITCHES_QUERY, { profileId: id })).getLibraryPitches.pitches;
}
