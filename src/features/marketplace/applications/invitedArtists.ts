/*
 * Lists the artists invited to one pitch, for the brand that runs it. The pitch's applications are
 * read page by page, narrowed to the statuses of an invitation that still stands or was taken up,
 * and each one left is then asked for its details. Where the details can't be had, the row from
 * the list stands in, with fewer fields.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { messageOf } from '#/core/api/messageOf';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { PITCH_QUERY_KEYS } from '../pitches/records';
import type { PitchApplicationSummary } from './records';
import { getPitchApplicationDetails, getPitchApplications } from './service';

/** An artist whom the brand has invited to a pitch, and what has come of it. */
export interface InvitedArtist {
  /** The application's. */
  id: string;
  /** Unknown when the details couldn't be had, like all that may be missing here. */
  artistProfileId?: string | null;
  artistName: string;
  artistUsername?: string | null;
  artistAvatar?: string | null;
  address?: string | null;
  isVerified: boolean;
  status: string;
  invitationDeadline?: string | null;
  updatedAt?: string | null;
}

/** For the pitch's own brand alone. */
export function usePitchInvitedArtists(pitchId: string | null) {
  const artists = useQuery({
    queryKey: PITCH_QUERY_KEYS.invitedArtists(pitchId),
    queryFn: pitchId ? () => getInvitedArtists(pitchId) : skipToken,
    staleTime: 0,
  });
  return useReloadOnFocus(artists);
}

const PAGE_SIZE = 50;
const INVITED = ['invited', 'confirmed', 'completed'];

export async function getInvitedArtists(pitchId: string): Promise<InvitedArtist[]> {
  const rows: PitchApplicationSummary[] = [];
  let cursor: string | null = null;
  // One page after the other, as each cursor is the id of the last row before. 120 rows come as
  // 50, 50 and 20, and the short page ends the loop; exactly 100 need a third, empty page to end
  // it.
  do {
    const page: PitchApplicationSummary[] = await getPitchApplications({
      pitchId,
      status: 'all',
      limit: PAGE_SIZE,
      ...(cursor && { cursor }),
    });
    rows.push(...page);
    cursor = (page.length >= PAGE_SIZE && page.at(-1)?.id) || null;
  } while (cursor);
  // Details are asked for by id, so rows without one are left out.
  const invited = rows.flatMap(({ id, ...row }) =>
    id && INVITED.includes(row.status) ? { id, ...row } : [],
  );
  // All details are asked for at once, in the order of the rows. `withDetails` catches its own
  // failures: otherwise a single one would reject the whole list.
  return Promise.all(invited.map(withDetails));
}

async function withDetails(row: PitchApplicationSummary & { id: string }): Promise<InvitedArtist> {
  const details = await getPitchApplicationDetails(row.id).catch((error: unknown) => {
    console.warn('The details of an application could not be loaded:', messageOf(error));
    return null;
  });
  if (!details) {
    const { id, artistName, artistProfileImage: artistAvatar, status } = row;
    return { id, artistName, artistAvatar, isVerified: false, status };
  }
  return {
    id: details.id,
    artistProfileId: details.artistProfileId,
    artistName: details.artistName,
    artistUsername: details.artistUsername,
    artistAvatar: details.artistAvatar,
    address: details.address,
    isVerified: details.isVerified,
    status: details.status,
    invitationDeadline: details.invitationDeadline,
    updatedAt: details.updatedAt ?? details.submittedAt,
  };
}
