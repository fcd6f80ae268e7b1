import { parseMoment } from '#/core/dates/dateText';
import type { InvitedArtist } from '../applications/invitedArtists';
import { mapArtistApplicationToMarketplacePitch } from '../applications/mappers';
import type { ArtistApplication } from '../applications/records';
import { mapBrandPitchDetailToMarketplacePitch } from '../pitches/mappers';
import type { MarketplacePitch, PitchDetail } from '../pitches/records';

/** What has come of a request. Data that is there counts, also when it couldn't be loaded again. */
interface Answer<Data> {
  data: Data | undefined;
  isError: boolean;
}

export interface PitchSources {
  /** From the route. The id can also be that of the viewer's application; the rest is what the last screen knew. */
  opened: { pitchId?: string; hidesApply: boolean; status?: string; updatedAt?: string };
  viewer: { profileId: string | null; isArtist: boolean };
  pitch: Answer<PitchDetail | null>;
  /** Whether it is among its brand's open ones. Undefined until that is known. */
  isListed: boolean | undefined;
  /** The viewer's, as an artist, as far as they have come. */
  applications: { data: readonly ArtistApplication[]; isComplete: boolean; isError: boolean };
  /** Another of the person's artists, whose application led here. Undefined until that is known. */
  addressee: OwnArtist | null | undefined;
  /** To the viewer's own pitch. */
  invitedArtists: Answer<readonly InvitedArtist[]>;
  now: number;
}

export interface OwnArtist {
  profileId: string;
  name: string;
}

/** What the viewer can do next. */
export type ActionBar =
  | { kind: 'waiting'; deadline: string | null }
  | { kind: 'review'; canClose: boolean }
  /** With the artist when there is only one. */
  | { kind: 'completion'; artist: InvitedArtist | null }
  | { kind: 'invitation'; applicationId: string; deadline: string | null; isExpired: boolean }
  | { kind: 'apply' }
  | { kind: 'switch'; artist: OwnArtist }
  /** What it depends on couldn't be loaded. */
  | { kind: 'failed' };

export type PitchPage = { state: 'loading' | 'failed' | 'gone' } | ReadyPitchPage;

/** How the pitch stands, for its brand and after its end, or the viewer's application to it. */
export interface Standing {
  status: string;
  /** Of a new application. */
  appliedAt?: string;
  /** Of a later one: when its status changed. */
  updatedAt?: string | null;
}

interface ReadyPitchPage {
  state: 'ready';
  pitch: MarketplacePitch;
  standing: Standing | null;
  /** Only the viewer's application could be loaded: this is what it tells of the pitch. */
  isIncomplete: boolean;
  isOwn: boolean;
  bar: ActionBar | null;
}

/** The viewer's to this pitch: there is one at most. */
export function findApplication(
  applications: readonly ArtistApplication[],
  openedId: string | undefined,
): ArtistApplication | undefined {
  return applications.find(({ id, pitchId }) => id === openedId || pitchId === openedId);
}

export function isOwnPitch({ isOwner, profileId }: PitchDetail, viewerProfileId: string | null): boolean {
  return isOwner || profileId === viewerProfileId;
}

const ENDED = ['closed', 'past'];

/** What the page of a pitch shows to this viewer, and what it offers. */
export function getPitchPage(sources: PitchSources): PitchPage {
  const { opened, viewer, pitch, isListed, applications, now } = sources;
  const application = findApplication(applications.data, opened.pitchId);

  if (!pitch.data) {
    const isOnItsWay = pitch.data === undefined && !pitch.isError;
    if (application && !isOnItsWay) return showApplication(application, now);
    const mayStillBeFound = viewer.isArtist && !applications.isComplete && !applications.isError;
    if (!opened.pitchId || (pitch.data === null && !mayStillBeFound)) return { state: 'gone' };
    return { state: pitch.isError && !mayStillBeFound ? 'failed' : 'loading' };
  }

  const isOwn = isOwnPitch(pitch.data, viewer.profileId);
  // The record names no other end than the deadline: that a pitch was closed before, only the lists know.
  const isClosed = ENDED.includes(opened.status ?? '') || isListed === false;
  const hasEnded = isClosed || hasPassed(pitch.data.endAt, now);
  const pitchId = application?.pitchId ?? opened.pitchId ?? '';
  return {
    state: 'ready',
    pitch: mapBrandPitchDetailToMarketplacePitch(pitch.data, pitchId),
    standing:
      (application && standingOf(application)) ??
      (viewer.isArtist && !applications.isComplete ? knownStanding(opened) : null) ??
      (hasEnded ? { status: 'closed' } : isOwn && isListed ? { status: 'active' } : null),
    isIncomplete: false,
    isOwn,
    bar: isOwn ? getOwnersBar(sources, hasEnded) : getVisitorsBar(sources, application, hasEnded),
  };
}

function showApplication(application: ArtistApplication, now: number): ReadyPitchPage {
  return {
    state: 'ready',
    pitch: mapArtistApplicationToMarketplacePitch(application),
    standing: standingOf(application),
    isIncomplete: true,
    isOwn: false,
    bar: getInvitation(application, now),
  };
}

/** Until the applications are there. */
function knownStanding({ status, updatedAt }: PitchSources['opened']): Standing | null {
  return status ? { status, updatedAt } : null;
}

function standingOf({ status, createdAt, updatedAt }: ArtistApplication): Standing {
  return status === 'submitted' ? { status, appliedAt: createdAt } : { status, updatedAt };
}

function getVisitorsBar(
  { opened, viewer, isListed, applications, addressee, now }: PitchSources,
  application: ArtistApplication | undefined,
  hasEnded: boolean,
): ActionBar | null {
  if (addressee) return { kind: 'switch', artist: addressee };
  if (application) return getInvitation(application, now);
  if (addressee === undefined) return null;
  if (!viewer.isArtist || opened.hidesApply || hasEnded) return null;
  if (applications.isComplete) return isListed ? { kind: 'apply' } : null;
  return applications.isError ? { kind: 'failed' } : null;
}

function getInvitation({ id, status, invitationDeadline }: ArtistApplication, now: number): ActionBar | null {
  if (status !== 'invited') return null;
  const deadline = invitationDeadline ?? null;
  return { kind: 'invitation', applicationId: id, deadline, isExpired: hasPassed(deadline, now) };
}

function getOwnersBar({ invitedArtists, isListed, now }: PitchSources, hasEnded: boolean): ActionBar | null {
  const { data: artists, isError } = invitedArtists;
  if (!artists) return isError ? { kind: 'failed' } : null;
  const single = artists.length === 1 ? (artists[0] ?? null) : null;
  // Whoever lets an invitation expire holds up nothing.
  if (artists.some((artist) => artist.status === 'invited' && !hasPassed(artist.invitationDeadline, now))) {
    return { kind: 'waiting', deadline: single?.invitationDeadline ?? null };
  }
  if (artists.some(({ status }) => status === 'confirmed')) return { kind: 'completion', artist: single };
  return hasEnded || isListed ? { kind: 'review', canClose: !hasEnded } : null;
}

/** What isn't known hasn't passed. */
function hasPassed(moment: string | null | undefined, now: number): boolean {
  return parseMoment(moment ?? '') <= now;
}

const MAX_VISIBLE_INVITED_ARTISTS = 3;

/** Those with whom something is still to be done come first, then whoever changed last. */
export function chooseInvitedArtists(artists: readonly InvitedArtist[]): InvitedArtist[] {
  const isDone = ({ status }: InvitedArtist) => Number(status === 'completed');
  return [...artists]
    .sort(
      (one, other) =>
        isDone(one) - isDone(other) || (other.updatedAt ?? '').localeCompare(one.updatedAt ?? ''),
    )
    .slice(0, MAX_VISIBLE_INVITED_ARTISTS);
}
