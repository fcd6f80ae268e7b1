/*
 * Pins down where notifications of many kinds lead. Each case goes through `notice`, which turns
 * the back end's names into kinds, then through getNotificationTarget, and targetOf writes the
 * result as one short line. The table follows the order of the decisions: messages and votes, then
 * reactions, exclusive news, the single kinds, people, and at last what has no kind of its own.
 */
import { notice, type Told } from '../notification.fixture';
import { getNotificationTarget } from './notificationTarget';

/**
 * Spread into `data`, this gives a target both its profile id and its name, which would otherwise
 * come from the notification's title.
 */
const artist = { artistId: 'p1', artistName: 'Maren' };

/** As short as it can be written: "/path key=value", "song id of artist", "person role id". */
function targetOf(fields: Told): string | null {
  // A null target matches none of the kinds below and ends up in the default branch as null.
  const target = getNotificationTarget(notice(fields));
  switch (target?.kind) {
    case 'route':
      // Each param becomes "key=value", so { id: 'v' } gives "/video-player id=v". Without params
      // the path stands alone, as with "/subscriptions", and an empty value leaves "name=" with
      // nothing after it.
      return [target.pathname, ...Object.entries(target.params).map((entry) => entry.join('='))].join(' ');
    case 'song':
      return `song ${target.songId} of ${target.profileId}`;
    case 'person':
      // The user id shows only where there is no profile id. An empty name leaves a space at the
      // end, as in "fan u1 ", which the expected text has to contain.
      return `${target.person.role || 'somebody'} ${target.person.profileId ?? target.person.userId} ${target.person.name}`;
    default:
      return null;
  }
}

// The params tell which way a reaction went. A like without a contentKind is taken for one on a
// post and gets its route in engagementTarget, which sends no name. A like on a comment finds no
// case there and goes on to reactionTarget, which prefers postId 'p' to the comment's contentId
// 'c' and adds an empty "name=". An entry without a competitionId takes the same second way. An
// exclusive like still opens its post, because reactions are looked at before exclusiveness.
test.each<[string, Told, string | null]>([
  [
    'a message',
    { contentType: 'CHAT', data: { conversationId: 'a_b' } },
    '/direct-message id=a_b name= avatar=',
  ],
  ['a message of nobody', { contentType: 'CHAT', type: 'chat' }, null],
  [
    'a vote on a competition',
    { contentType: 'VOTE', data: { voteId: 'v', competitionId: 'c' } },
    '/competition-detail competitionId=c',
  ],
  ['a vote on nothing known', { contentType: 'VOTE', contentId: 'v', data: { voteId: 'v' } }, null],
  [
    'a vote told by its sub-kind',
    { contentType: 'COMPETITION', contentId: 'c', data: { type: 'VOTE_REMINDER' } },
    '/competition-detail competitionId=c',
  ],

  [
    'a like on a song',
    { type: 'like', data: { contentKind: 'music', contentId: 's' } },
    '/artist-posts postId=s single=true postType=song',
  ],
  ['a like without a kind', { contentType: 'LIKE', contentId: 'p' }, '/artist-posts postId=p single=true'],
  [
    'a like on a comment',
    { contentType: 'LIKE', data: { contentKind: 'comment', contentId: 'c', postId: 'p' } },
    '/artist-posts postId=p single=true name=',
  ],
  [
    'a comment on an entry',
    { contentType: 'COMMENT', data: { contentKind: 'entry', contentId: 'e', competitionId: 'c' } },
    '/competition-detail competitionId=c',
  ],
  [
    'a comment on an entry of nowhere',
    { contentType: 'COMMENT', data: { contentKind: 'entry', postId: 'p' } },
    '/artist-posts postId=p single=true name=',
  ],
  [
    'an exclusive like',
    { contentType: 'LIKE', contentId: 'p', data: { isExclusive: true, ...artist } },
    '/artist-posts postId=p single=true',
  ],

  [
    'an exclusive post',
    { contentType: 'POST', contentId: 'p', data: { isExclusive: true, ...artist } },
    'artist p1 Maren',
  ],
  [
    'an exclusive post by push',
    { contentType: 'POST', contentId: 'p', data: { isExclusive: 'true', ...artist } },
    'artist p1 Maren',
  ],
  [
    'an open post by push',
    { contentType: 'POST', contentId: 'p', data: { isExclusive: 'false', ...artist } },
    '/artist-posts postId=p single=true profileId=p1 name=Maren',
  ],
  [
    'exclusive, of a user only',
    { contentType: 'POST', senderUserId: 'u1', title: 'Maren', data: { isExclusive: '1' } },
    'artist u1 Maren',
  ],

  ['a video', { contentType: 'VIDEO', contentId: 'v' }, '/video-player id=v'],
  ['a song', { contentType: 'SONG', contentId: 's', data: artist }, 'song s of p1'],
  ['a song of nobody', { contentType: 'SONG', contentId: 's' }, null],
  [
    'an event',
    { contentType: 'EVENT', data: { eventId: 'e', eventTitle: 'Tour' } },
    '/event-detail id=e title=Tour',
  ],
  [
    'an album',
    { contentType: 'ALBUM', contentId: 'a', data: artist },
    '/album-detail id=a title= artist=Maren',
  ],
  ['a competition', { contentType: 'COMPETITION', contentId: 'c' }, '/competition-detail competitionId=c'],
  ['a pledge', { contentType: 'PLEDGE', data: { pledgeId: 'p' } }, '/pledge-detail id=p'],
  [
    'an invitation',
    { contentType: 'PITCH', contentId: 'p', data: { pitchAction: 'invited', applicationId: 'a' } },
    '/pitch-details pitchId=p applicationId=a',
  ],
  [
    'an application',
    { contentType: 'PITCH', contentId: 'p', data: { pitchAction: 'applied', applicationId: 'a' } },
    '/application-details applicationId=a',
  ],
  ['a pitch without anything', { contentType: 'PITCH' }, null],

  ['a fan who follows', { contentType: 'FOLLOW', data: { ...artist, actorRole: 'fan' } }, 'fan p1 Maren'],
  ['somebody who follows', { contentType: 'FOLLOW', data: artist }, 'somebody p1 Maren'],
  [
    'a subscriber',
    { contentType: 'SUBSCRIBE', data: { artistId: 'me' } },
    '/artist-subscribers profileId=me name=',
  ],
  ['a subscriber of nobody', { contentType: 'SUBSCRIPTION' }, '/subscriptions'],

  ['something new about an artist', { contentType: 'MERCHANDISE', data: artist }, 'artist p1 Maren'],
  ['something new about a user', { contentType: 'MERCHANDISE', data: { userId: 'u1' } }, 'fan u1 '],
  ['something new', { contentType: 'MERCHANDISE', contentId: 'm' }, '/artist-posts postId=m'],
  ['a notice', { type: 'system', contentType: 'SYSTEM', message: 'Hello' }, null],
])('%s', (_, fields, target) => {
  // Comparing text pins the order of the params too: `postId` has to come before `single`.
  expect(targetOf(fields)).toBe(target);
});
