/*
 * Checks the rules by which a pitch page picks its state, standing and action bar. Each case names
 * only what differs from a default: an open, listed pitch seen by an artist who hasn't applied.
 * pageOf fills in the rest and turns the words 'loading' and 'failed' into the shape the real
 * sources have. Two tables cover visitors and the brand itself, and single tests cover expiry,
 * dates and the choice of invited artists.
 */
import type { InvitedArtist } from '../applications/invitedArtists';
import type { ArtistApplication } from '../applications/records';
import type { PitchDetail } from '../pitches/records';
import { chooseInvitedArtists, getPitchPage, type PitchPage, type PitchSources } from './pitchPage';

/**
 * A fixed clock, passed in as now, keeps the deadlines exact however long the tests take.
 */
const NOW = Date.parse('2026-12-01T12:00:00.000Z');
/**
 * A moment so many hours from NOW: at(1) is 13:00 on the same day, at(-48) is noon two days
 * before.
 */
const at = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

/**
 * Its profileId differs from the default viewer's, 'maren', and isOwner is false, so by default it
 * is somebody else's.
 */
const pitch: PitchDetail = {
  brandFullName: 'Kystlinje',
  profileImage: null,
  pitchCoverImage: null,
  category: null,
  honorariumAmount: null,
  honorariumCurrency: null,
  applicationCount: null,
  shortlistedApplicationCount: null,
  description: null,
  profileId: 'brand',
  brandUsername: 'kystlinje',
  pitchTitle: 'Songs',
  endAt: at(1),
  isOwner: false,
};
/**
 * Ends at NOW exactly. The comparison is <=, so this already counts as over.
 */
const ended = { ...pitch, endAt: at(0) };

const application: ArtistApplication = {
  id: 'application',
  pitchId: 'pitch',
  pitchTitle: 'Songs',
  coverImage: null,
  invitationDeadline: null,
  brandFullName: 'Kystlinje',
  status: 'submitted',
  endAt: at(1),
  createdAt: at(-48),
  updatedAt: at(-24),
};
const invited = { ...application, status: 'invited', invitationDeadline: at(1) };

/**
 * The id defaults to the status, so two artists with the same status need ids of their own.
 */
const artist = (status: string, changes: Partial<InvitedArtist> = {}): InvitedArtist => ({
  id: status,
  artistName: 'Maren',
  isVerified: true,
  status,
  invitationDeadline: at(1),
  ...changes,
});

interface Given {
  pitch?: PitchDetail | null | 'failed' | 'loading';
  applications?: ArtistApplication[] | 'failed' | 'loading';
  /** False when one of their sections has failed. */
  isComplete?: boolean;
  invitedArtists?: InvitedArtist[] | 'failed' | 'loading';
  isListed?: boolean | 'loading';
  /**
   * Null, the default, means that no other own artist is concerned; 'loading' means that this
   * isn't known yet, which holds back the bar.
   */
  addressee?: PitchSources['addressee'] | 'loading';
  opened?: Partial<PitchSources['opened']>;
  viewer?: Partial<PitchSources['viewer']>;
}

/**
 * Null passes through as data: a pitch that is gone has data null and no error, whereas 'loading'
 * and 'failed' both give undefined and differ only in isError.
 */
const answer = <Data>(given: Data | 'failed' | 'loading') => ({
  data: given === 'failed' || given === 'loading' ? undefined : given,
  isError: given === 'failed',
});

/**
 * The pitch is compared with undefined because ?? would replace null, a pitch that is gone, with
 * the default. Setting isComplete to false also sets isError but keeps the applications given, as
 * when one section failed and others arrived.
 */
const pageOf = (given: Given) =>
  getPitchPage({
    opened: { pitchId: 'pitch', hidesApply: false, ...given.opened },
    viewer: { profileId: 'maren', isArtist: true, ...given.viewer },
    pitch: answer(given.pitch === undefined ? pitch : given.pitch) as PitchSources['pitch'],
    isListed: given.isListed === 'loading' ? undefined : (given.isListed ?? true),
    applications: {
      data: typeof given.applications === 'object' ? given.applications : [],
      isComplete: given.isComplete ?? typeof given.applications !== 'string',
      isError: given.applications === 'failed' || given.isComplete === false,
    },
    addressee: given.addressee === 'loading' ? undefined : (given.addressee ?? null),
    invitedArtists: answer(given.invitedArtists ?? []) as PitchSources['invitedArtists'],
    now: NOW,
  });

/**
 * Reduces a page to what the table compares. For a ready page that is status and kind of bar:
 * undefined in the first place means no standing, null in the second no bar.
 */
const summary = (page: PitchPage) =>
  page.state === 'ready' ? [page.standing?.status, page.bar?.kind ?? null] : [page.state];

// Many names continue the one before, so the order of the rows matters to a reader. The first
// group lacks a pitch: an application can stand in for it after a failure, but not while the pitch
// is still loading. The next is about applying, where each row takes away one condition. The last
// has an application, whose status then wins over the end of the pitch.
test.each<[string, Given, (string | null | undefined)[]]>([
  ['nothing has come yet', { pitch: 'loading', applications: 'loading' }, ['loading']],
  ['only the application has come', { pitch: 'loading', applications: [invited] }, ['loading']],
  ['it is gone', { pitch: null }, ['gone']],
  ['it may be an application that was opened', { pitch: null, applications: 'loading' }, ['loading']],
  ['no pitch is named', { pitch: 'loading', opened: { pitchId: undefined } }, ['gone']],
  ['it could not be loaded', { pitch: 'failed' }, ['failed']],
  [
    'it could not, but the application could',
    { pitch: 'failed', applications: [invited] },
    ['invited', 'invitation'],
  ],

  ['anybody can apply', {}, [undefined, 'apply']],
  ['not before it is known whose news led here', { addressee: 'loading' }, [undefined, null]],
  [
    'nor when it was that of another own artist',
    { addressee: { profileId: 'juno', name: 'Juno' }, pitch: ended },
    ['closed', 'switch'],
  ],
  [
    'but fans and brands',
    { viewer: { isArtist: false }, applications: 'loading', opened: { status: 'invited' } },
    [undefined, null],
  ],
  ['not after the end', { pitch: ended }, ['closed', null]],
  ['not once it was closed', { opened: { status: 'closed' } }, ['closed', null]],
  ['nor when its brand offers it no more', { isListed: false }, ['closed', null]],
  ['not before that is known', { isListed: 'loading' }, [undefined, null]],
  ['not right after applying', { opened: { hidesApply: true } }, [undefined, null]],
  ['not before it is known who has applied', { applications: 'loading' }, [undefined, null]],
  ['who has applied could not be loaded', { applications: 'failed' }, [undefined, 'failed']],
  [
    'what the list knew shows first',
    { applications: 'loading', opened: { status: 'invited' } },
    ['invited', null],
  ],
  ['and no longer than needed', { opened: { status: 'invited' } }, [undefined, 'apply']],

  [
    'an invitation needs no other sections',
    { applications: [invited], isComplete: false },
    ['invited', 'invitation'],
  ],
  ['who has applied', { applications: [application] }, ['submitted', null]],
  ['who was rejected', { applications: [{ ...application, status: 'rejected' }] }, ['rejected', null]],
  ['who is invited after the end', { pitch: ended, applications: [invited] }, ['invited', 'invitation']],
  [
    'who has accepted after the end',
    { pitch: ended, applications: [{ ...invited, status: 'confirmed' }] },
    ['confirmed', null],
  ],
])('%s', (_, given, expected) => {
  expect(summary(pageOf(given))).toEqual(expected);
});

// Here the invited artists decide. An open invitation comes before a confirmed artist, and a
// confirmed artist before the review. A deadline or an artist is named only when the list has
// exactly one entry, whatever the status of the others.
test.each<[string, Given, object | null]>([
  ['nobody is invited', {}, { kind: 'review', canClose: true }],
  ['nobody, after the end', { pitch: ended }, { kind: 'review', canClose: false }],
  ['it is closed', { isListed: false }, { kind: 'review', canClose: false }],
  ['it is not known whether it is', { isListed: 'loading' }, null],
  ['it is not known who is', { invitedArtists: 'loading' }, null],
  ['it could not be loaded who is', { invitedArtists: 'failed' }, { kind: 'failed' }],
  ['one has yet to answer', { invitedArtists: [artist('invited')] }, { kind: 'waiting', deadline: at(1) }],
  [
    'one of several has',
    { invitedArtists: [artist('invited'), artist('confirmed')] },
    { kind: 'waiting', deadline: null },
  ],
  [
    'one let it expire',
    { invitedArtists: [artist('invited', { invitationDeadline: at(0) })] },
    { kind: 'review', canClose: true },
  ],
  [
    'one let it expire, one is confirmed',
    { invitedArtists: [artist('invited', { invitationDeadline: at(0) }), artist('confirmed')] },
    { kind: 'completion', artist: null },
  ],
  [
    'one is confirmed',
    { invitedArtists: [artist('confirmed')] },
    { kind: 'completion', artist: artist('confirmed') },
  ],
  [
    'one is confirmed, one completed',
    { invitedArtists: [artist('completed'), artist('confirmed')] },
    { kind: 'completion', artist: null },
  ],
  ['all are completed', { invitedArtists: [artist('completed')] }, { kind: 'review', canClose: true }],
])("the brand's own pitch, where %s", (_, given, bar) => {
  // Ownership comes from the matching profileId here, as isOwner stays false.
  const page = pageOf({ viewer: { profileId: 'brand', isArtist: false }, ...given });
  expect(page).toMatchObject({ isOwn: true, bar });
});

test('an invitation expires to the millisecond, and is answered by its own id', () => {
  const barOf = (invitationDeadline: string) => {
    // Opened by the application's id instead of the pitch's: the application must be found by
    // either.
    const page = pageOf({
      applications: [{ ...invited, invitationDeadline }],
      opened: { pitchId: 'application' },
    });
    // A page that isn't ready gives false, which then fails the comparison.
    return page.state === 'ready' && page.bar;
  };
  // One millisecond is left, so the invitation still stands; at NOW itself, below, it has expired.
  expect(barOf(new Date(NOW + 1).toISOString())).toMatchObject({
    applicationId: 'application',
    isExpired: false,
  });
  expect(barOf(at(0))).toMatchObject({ isExpired: true });
});

test('a new application says when it was sent, a later one when it changed', () => {
  const standingOf = (status: string) => {
    const page = pageOf({ applications: [{ ...application, status }] });
    return page.state === 'ready' && page.standing;
  };
  // Created 48 hours and changed 24 hours before NOW: a submitted application shows the first
  // moment, any other status the second.
  expect(standingOf('submitted')).toEqual({ status: 'submitted', appliedAt: at(-48) });
  expect(standingOf('shortlisted')).toEqual({ status: 'shortlisted', updatedAt: at(-24) });
});

test('of the invited artists three show: what is done comes last', () => {
  const artists = [
    artist('completed', { id: 'done', updatedAt: at(0) }),
    artist('confirmed', { id: 'undated' }),
    artist('confirmed', { id: 'older', updatedAt: at(-2) }),
    artist('invited', { id: 'newer', updatedAt: at(-1) }),
  ];
  // 'done' has the latest date and is still the one cut off, because completed artists sort behind
  // the rest before dates are compared. 'undated' counts as an empty text and so follows the dated
  // ones.
  expect(chooseInvitedArtists(artists).map(({ id }) => id)).toEqual(['newer', 'older', 'undated']);
  // With only two there is room for the completed one, yet it stays behind an artist without a
  // date.
  expect(chooseInvitedArtists(artists.slice(0, 2)).map(({ id }) => id)).toEqual(['undated', 'done']);
});
