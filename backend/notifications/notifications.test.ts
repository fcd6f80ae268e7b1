import { commentMutations } from '../comments/resolvers';
import type { RequestContext } from '../graphql/context';
import { likeMutations } from '../likes/resolvers';
import { peopleMutations } from '../people/resolvers';
import { pitchApplicationMutations } from '../pitchApplications/resolvers';
import { pledgeMutations } from '../pledges/resolvers';
import { postMutations } from '../posts/resolvers';
import { profileId } from '../seed/accounts';
import { seededDatabase } from '../seed/seed';
import { subscribe } from '../subscriptions/subscribe';
import { emptyDocuments } from '../testDocuments';
import { pushMutations } from './resolvers';

/** What people do, and who is told. */
function setUp() {
  const database = seededDatabase();
  const documents = emptyDocuments();
  const asPerson = (username: string) => {
    const profile = database.profiles.get(profileId(username));
    const viewer = database.users.get(profile?.userId ?? '');
    return { database, documents, origin: '', viewer } as RequestContext;
  };
  return {
    database,
    asPerson,
    toldTo: (username: string) => {
      const userId = database.profiles.get(profileId(username))?.userId;
      return documents.query('notifications', (data) => data.userId === userId).map(({ data }) => data);
    },
  };
}

test('a like that is taken back and given again is told once, and nobody is told of their own', () => {
  const { database, asPerson, toldTo } = setUp();
  const [post] = database.posts.filter((row) => row.profileId === profileId('marenskov') && !row.isExclusive);
  const like = (username: string) => {
    const variables = { contentId: post?.id ?? '', type: 'POST' as const, profileId: profileId(username) };
    return likeMutations.toggleLike({}, variables, asPerson(username));
  };
  for (const username of ['oskar_n', 'oskar_n', 'oskar_n', 'marenskov']) like(username);
  expect(toldTo('marenskov')).toEqual([
    expect.objectContaining({
      type: 'like',
      contentType: 'LIKE',
      title: 'Oskar Nyholm',
      message: 'Oskar Nyholm liked your post',
      isRead: false,
      isActive: true,
      createdAt: expect.any(Date),
      data: expect.objectContaining({ contentKind: 'post', contentId: post?.id, actorRole: 'fan' }),
    }),
  ]);
  expect(toldTo('oskar_n')).toEqual([]);
});

test('each profile of an artist has followers and subscribers of its own, and who pays again is news again', () => {
  const { database, asPerson, toldTo } = setUp();
  const brandon = asPerson('brandon');
  for (const username of ['stormelg', 'lilleelg']) {
    const artistId = profileId(username);
    const follow = { fanId: profileId('brandon'), artistProfileId: artistId };
    peopleMutations.createFollowArtist({}, follow, brandon);
    peopleMutations.unfollowArtist({}, follow, brandon);
    peopleMutations.createFollowArtist({}, follow, brandon);
    subscribe(brandon, artistId);
  }
  for (const subscription of database.subscriptions) subscription.periodEnd = '2026-01-01T12:00:00.000Z';
  subscribe(brandon, profileId('lilleelg'));
  const types = toldTo('stormelg').map(({ type }) => type);
  expect(types.sort()).toEqual(['follow', 'follow', 'subscribe', 'subscribe', 'subscribe']);
});

test('an answer is told to who wrote the comment, and not to whose post it stands below', () => {
  const { database, asPerson, toldTo } = setUp();
  const comment = database.comments.find(
    (row) => row.type === 'POST' && row.repliesTo === null && row.profileId === profileId('frejalund'),
  );
  const input = { profileId: profileId('brandon'), commentId: comment?.id ?? '', text: 'Me too' };
  commentMutations.createCommentReply({}, { input }, asPerson('brandon'));
  expect(toldTo('frejalund')).toMatchObject([
    { type: 'reply', data: { quote: 'Me too', contentKind: 'post' } },
  ]);
  expect(toldTo('marenskov')).toEqual([]);
});

test('what is deleted is no news any more', () => {
  const { database, asPerson, toldTo } = setUp();
  const [post] = database.posts.filter((row) => row.profileId === profileId('marenskov') && !row.isExclusive);
  const contentId = post?.id ?? '';
  const oskar = profileId('oskar_n');
  const write = (text: string) => {
    const input = { profileId: oskar, contentId, type: 'POST' as const, text };
    return commentMutations.createComment({}, { input }, asPerson('oskar_n')).data.id;
  };
  write('Stays');
  commentMutations.deleteComment({}, { commentId: write('Oops'), profileId: oskar }, asPerson('oskar_n'));
  const current = () => toldTo('marenskov').filter(({ isActive }) => isActive);
  expect(current()).toMatchObject([{ data: { quote: 'Stays' } }]);

  const own = { postId: contentId, profileId: profileId('marenskov') };
  postMutations.deletePost({}, own, asPerson('marenskov'));
  expect(current()).toEqual([]);
});

test('what is published is told to each follower once, whoever they follow with', () => {
  const { asPerson, toldTo } = setUp();
  for (const username of ['rasmuselgaard', 'stormelg']) {
    const variables = { fanId: profileId(username), artistProfileId: profileId('marenskov') };
    peopleMutations.createFollowArtist({}, variables, asPerson(username));
  }
  const input = { profileId: profileId('marenskov'), text: 'News', isExclusive: true };
  postMutations.createPost({}, { input }, asPerson('marenskov'));
  expect(toldTo('stormelg')).toMatchObject([{ type: 'post', data: { isExclusive: true } }]);
  expect(toldTo('mikkel.holm')).toEqual([]);
  expect(toldTo('marenskov').map(({ type }) => type)).toEqual(['follow', 'follow']);
});

test('a pledge’s creator hears of each contributor once, whatever becomes of the amount', () => {
  const { database, asPerson, toldTo } = setUp();
  const pledge = database.pledges.find((row) => row.profileId === profileId('brandon'));
  const contribute = (username: string, amount: number) =>
    pledgeMutations.createPledgeContribution(
      {},
      { pledgeId: pledge?.id ?? '', profileId: profileId(username), input: { amount } },
      asPerson(username),
    );
  for (const amount of [50, 70]) contribute('koboltkor', amount);
  contribute('brandon', 20);
  expect(toldTo('brandon')).toMatchObject([{ type: 'pledge', data: { pledgeId: pledge?.id } }]);
});

test('each step of an application is told to the other side, and a completion to nobody', () => {
  const { database, asPerson, toldTo } = setUp();
  const pitch = database.pitches.find(({ title }) => title === 'Songs for slow mornings');
  const pitchId = pitch?.id ?? '';
  const answers = (pitch?.questions ?? []).map(({ id: questionId }) => ({ questionId, answer: 'Yes' }));
  const input = { pitchId, profileId: profileId('junobrask'), answers };
  const artist = asPerson('junobrask');
  const { applicationId } = pitchApplicationMutations.applyToPitch({}, { input }, artist);
  const step = { input: { pitchId, applicationId } };
  const brand = asPerson('kystlinjekaffe');
  const invitationDeadline = new Date(Date.now() + 60_000).toISOString();
  pitchApplicationMutations.shortlistApplication({}, step, brand);
  pitchApplicationMutations.sendInvitation({}, { input: { ...step.input, invitationDeadline } }, brand);
  const response = { applicationId, profileId: profileId('junobrask'), response: 'ACCEPT' as const };
  pitchApplicationMutations.respondToInvitation({}, { input: response }, artist);
  pitchApplicationMutations.completeApplication({}, step, brand);

  const about = { pitchId, applicationId, pitchTitle: 'Songs for slow mornings' };
  const told = (username: string) => toldTo(username).map(({ data }) => data);
  expect(told('kystlinjekaffe')).toMatchObject([
    { pitchAction: 'applied', ...about },
    { pitchAction: 'accepted', ...about },
  ]);
  expect(told('junobrask')).toMatchObject([
    { pitchAction: 'shortlisted', ...about },
    { pitchAction: 'invited', ...about, invitationDeadline },
  ]);
});

test('a device gets the pushes of whoever saved its token last, and no late goodbye takes them away', () => {
  const { database, asPerson } = setUp();
  const save = (username: string, remove?: boolean) =>
    pushMutations.savePushToken({}, { token: 'phone', platform: 'android', remove }, asPerson(username));
  const owners = () => [...database.pushDevices].map(({ userId }) => userId);
  save('brandon');
  save('frejalund');
  save('brandon', true);
  expect(owners()).toEqual([database.profiles.get(profileId('frejalund'))?.userId]);
  save('frejalund', true);
  expect(owners()).toEqual([]);
});
