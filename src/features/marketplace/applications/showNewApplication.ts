/*
 * Puts an application that was just sent at the head of the cached active list, from the cached
 * pitch and without a request.
 */
import { queryClient } from '#/core/query/queryClient';
import { MARKETPLACE_QUERY_KEYS, PITCH_QUERY_KEYS, type PitchDetail } from '../pitches/records';
import type { ArtistApplication } from './records';

/** Until the artist's applications have come anew. What it says of the pitch is what they have just read. */
export function showNewApplication(pitchId: string, profileId: string): void {
  const pitch = queryClient.getQueryData<PitchDetail>(PITCH_QUERY_KEYS.detail(pitchId, profileId));
  // Without the cached pitch there is no title or brand to show.
  if (!pitch) return;
  const now = new Date().toISOString();
  const application: ArtistApplication = {
    id: pitchId,
    status: 'submitted',
    pitchId,
    pitchTitle: pitch.pitchTitle,
    coverImage: pitch.pitchCoverImage,
    endAt: pitch.endAt,
    invitationDeadline: null,
    brandFullName: pitch.brandFullName?.trim() || pitch.brandUsername,
    createdAt: now,
    updatedAt: now,
  };
  // A list that was never loaded stays so: a single row would pass for all of them.
  queryClient.setQueryData<ArtistApplication[]>(
    MARKETPLACE_QUERY_KEYS.artistApplications(profileId, 'active'),
    (known) => known && [application, ...known],
  );
}
