import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { parseMoment } from '#/core/dates/dateText';
import { useNowUntil } from '#/core/dates/useNowUntil';
import { getRouteParam } from '#/core/navigation/parameters';
import { useSession } from '#/core/session/sessionStore';
import { useAccountKind } from '#/features/profiles/useAccountKind';
import { usePitchInvitedArtists } from '../applications/invitedArtists';
import { useAllArtistApplications, usePitchApplicationDetails } from '../applications/queries';
import { useBrandPitchesByProfileId, usePitchById } from '../pitches/queries';
import { findApplication, getPitchPage, isOwnPitch } from './pitchPage';

/** Everything that the page of the pitch in the route depends on, each time anew when it is shown. */
export function usePitchPage() {
  const params = useLocalSearchParams();
  const openedId = getRouteParam(params.pitchId);
  const profileId = useSession().user?.profileId || null;
  const isArtist = useAccountKind() === 'artist';

  const applications = useAllArtistApplications(isArtist ? profileId : null);
  const application = findApplication(applications.data, openedId);
  // News comes to the person, whichever of their artists is in use.
  const toldOf = getRouteParam(params.applicationId);
  const isOthers = applications.isComplete && applications.data.every(({ id }) => id !== toldOf);
  const news = usePitchApplicationDetails(isOthers ? toldOf : undefined);
  const { artistProfileId, artistName = '' } = news.data ?? {};
  const isAnother = artistProfileId && artistProfileId !== profileId;
  const addressee = isAnother ? { profileId: artistProfileId, name: artistName } : null;

  const pitchId = application?.pitchId ?? openedId ?? null;
  const pitch = usePitchById(pitchId, profileId);
  const isOwn = Boolean(pitch.data && isOwnPitch(pitch.data, profileId));
  const invitedArtists = usePitchInvitedArtists(isOwn ? pitchId : null);
  const openPitches = useBrandPitchesByProfileId(pitch.data?.profileId || null, 'ACTIVE');
  // The lists may take a while to know it.
  const [closedId, setClosedId] = useState<string | null>(null);

  const deadlines = [pitch.data?.endAt, application?.invitationDeadline].concat(
    invitedArtists.data?.map(({ invitationDeadline }) => invitationDeadline) ?? [],
  );
  const now = useNowUntil(deadlines.map((moment) => parseMoment(moment ?? '')));

  const sources = [applications, pitch, invitedArtists, openPitches];
  return {
    page: getPitchPage({
      opened: {
        pitchId: openedId,
        hidesApply: Boolean(getRouteParam(params.hideApply)),
        status: closedId !== null && closedId === pitchId ? 'closed' : getRouteParam(params.status),
        updatedAt: getRouteParam(params.updatedDate),
      },
      viewer: { profileId, isArtist },
      pitch,
      isListed: isAmong(openPitches, pitchId),
      applications,
      addressee: news.isLoading ? undefined : addressee,
      invitedArtists,
      now,
    }),
    pitchId,
    profileId,
    /** As the form for changing it takes it. */
    detail: pitch.data,
    invitedArtists: invitedArtists.data ?? [],
    /** The viewer has just closed it. */
    markClosed: setClosedId,
    /** Asks anew. When that fails, nobody knows. */
    hasNoApplications: async () => {
      const { data, isSuccess } = await pitch.refetch();
      return isSuccess && !data?.applicationCount;
    },
    reload: () => Promise.all(sources.filter(({ isEnabled }) => isEnabled).map((source) => source.refetch())),
  };
}

/** Undefined until it is known. A list from an earlier visit can't know a new pitch, and one that fails hides none. */
function isAmong(
  { data, failureCount, isEnabled, isFetchedAfterMount }: ReturnType<typeof useBrandPitchesByProfileId>,
  pitchId: string | null,
): boolean | undefined {
  if (!isEnabled || failureCount > 0 || data?.some(({ id }) => id === pitchId)) return true;
  return data && isFetchedAfterMount ? false : undefined;
}
