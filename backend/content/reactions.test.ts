/*
 * Exercises likes, comments, saves, reports and album deletion against one running test backend,
 * using the GraphQL documents from the app's own source. A test signs people in, asks as them, and
 * compares either the data or the error that comes back. The content in question belongs to one
 * seeded artist, and the ids are looked up by query. The backend is started once and nothing here
 * resets it in between, so what one test leaves behind is still there for the next. Deleting the
 * album therefore comes last: the tests before it need it.
 */
import {
  DELETE_ALBUM_MUTATION,
  GET_ALBUM_BY_ID_QUERY,
  GET_ALBUMS_BY_ARTIST_QUERY,
} from '../../src/features/catalogue/albums/documents';
import { GET_POSTS_BY_ARTIST_PROFILE_QUERY } from '../../src/features/catalogue/posts/documents';
import {
  CREATE_COMMENT_MUTATION,
  CREATE_COMMENT_REPLY_MUTATION,
  DELETE_COMMENT_MUTATION,
  GET_COMMENT_REPLIES_QUERY,
  GET_COMMENTS_QUERY,
} from '../../src/features/reactions/comments/documents';
import { CONTENT_LIKERS_QUERY, TOGGLE_LIKE_MUTATION } from '../../src/features/reactions/likes/documents';
import {
  CREATE_CHAT_PROFILE_REPORT_MUTATION,
  CREATE_REPORT_MUTATION,
} from '../../src/features/reactions/reports/documents';
import { SAVE_CONTENT_MUTATION, UNSAVE_CONTENT_MUTATION } from '../../src/features/reactions/saves/documents';
import { profileId } from '../seed/accounts';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * Signs in anew at each call. A test that also calls albumOfMaren has thus signed him in more than
 * once.
 */
const brandon = () => backend.signIn('brandon@fan.test');
const maren = { profileId: profileId('marenskov') };

/**
 * Finds the album by its title, then asks for it by id to get its tracks. It asks as brandon, so
 * the tracks come as he is shown them. A missing album gives an empty id and no tracks instead of
 * throwing, so the failure shows only in the expectations of the calling test.
 */
async function albumOfMaren() {
  const { ask } = await brandon();
  const albums = (await ask(GET_ALBUMS_BY_ARTIST_QUERY, maren)).data.getAlbumsByArtist;
  const album = albums.find(({ title }) => title === 'Nattens sejlplan');
  const { getAlbumById } = (await ask(GET_ALBUM_BY_ID_QUERY, { albumId: album?.id ?? '' })).data;
  return { albumId: album?.id ?? '', tracks: getAlbumById?.albumSongs ?? [] };
}

test('a like is turned on and off, also of an album’s track; an exclusive one is for subscribers', async () => {
  const { ask, user } = await brandon();
  const { tracks } = await albumOfMaren();
  const content = { contentId: tracks[0]?.id ?? '', type: 'SONG' as const };
  // The same call likes and unlikes. The count must go from 0 to 1 and back to 0, so this track
  // needs to start without likes, and ends without them.
  const toggle = () => ask(TOGGLE_LIKE_MUTATION, { ...content, profileId: user.profileId });
  expect((await toggle()).data.toggleLike).toMatchObject({ liked: true, count: 1 });
  expect((await ask(CONTENT_LIKERS_QUERY, content)).data.contentLikers).toMatchObject([
    { profileId: user.profileId, username: 'brandon', role: 'fan', isFollowing: false },
  ]);
  expect((await toggle()).data.toggleLike).toMatchObject({ liked: false, count: 0 });

  const oskar = await backend.signIn('oskar@fan.test');
  const exclusive = tracks.find(({ isExclusive }) => isExclusive)?.id ?? '';
  // The later contentId replaces the first track's id that the spread brings along. The profile
  // has to be oskar's, as he is the one asking.
  const variables = { ...content, contentId: exclusive, profileId: oskar.user.profileId };
  expect((await oskar.ask(TOGGLE_LIKE_MUTATION, variables)).error).toBe('This is for subscribers only.');
});

test('who hears an album without paying can like its exclusive tracks, and read what others write', async () => {
  const juno = await backend.signIn('juno@artist.test');
  const { tracks } = await albumOfMaren();
  const exclusive = tracks.find(({ isExclusive }) => isExclusive)?.id ?? '';
  const content = { contentId: exclusive, type: 'SONG' as const };
  // This like is never taken back, so the exclusive track keeps it for the tests that follow.
  const like = await juno.ask(TOGGLE_LIKE_MUTATION, { ...content, profileId: juno.user.profileId });
  expect(like.data.toggleLike.liked).toBe(true);
  // An empty list shows that reading is allowed: a refusal would bring an error and no data.
  expect((await juno.ask(GET_COMMENTS_QUERY, content)).data.getComments).toEqual([]);
});

test('comments come newest first, replies oldest first, and a comment takes its replies along', async () => {
  const { ask, user } = await brandon();
  const { albumId: contentId } = await albumOfMaren();
  const content = { contentId, type: 'ALBUM' as const };
  const own = { profileId: user.profileId };
  const comments = async () => (await ask(GET_COMMENTS_QUERY, content)).data.getComments;

  // The text checks the tidying: blanks at both ends go, and the run of empty lines between the
  // words shrinks to a single one, "New\n\nhere".
  const created = await ask(CREATE_COMMENT_MUTATION, {
    input: { ...own, ...content, text: ' New\n\n \n\nhere ' },
  });
  const commentId = created.data.createComment.data?.id ?? '';
  // What was there before is kept in others. It supplies somebody else's comment, and its length
  // is the count expected once the new comment is gone.
  const [first, ...others] = await comments();
  expect(first).toMatchObject({ id: commentId, text: 'New\n\nhere', replyCount: 0, username: 'brandon' });

  // One after the other, since the order of the replies is what gets checked. Sent at the same
  // time, they could arrive either way round.
  for (const text of ['one', 'two']) {
    await ask(CREATE_COMMENT_REPLY_MUTATION, { input: { ...own, commentId, text } });
  }
  const { getCommentReplies } = (await ask(GET_COMMENT_REPLIES_QUERY, { commentId })).data;
  expect(getCommentReplies.map(({ text }) => text)).toEqual(['one', 'two']);

  const foreign = others.find((comment) => comment.profileId !== user.profileId)?.id ?? '';
  const refused = await ask(DELETE_COMMENT_MUTATION, { commentId: foreign, ...own });
  // Deleting somebody else's comment is answered with success false, not with an error as for a
  // missing one below.
  expect(refused.data.deleteComment.success).toBe(false);
  await ask(DELETE_COMMENT_MUTATION, { commentId, ...own });
  // The count is back where it began, so the own comment is gone and the foreign one survived the
  // refused attempt.
  expect((await comments()).length).toBe(others.length);
  expect((await ask(GET_COMMENT_REPLIES_QUERY, { commentId })).error).toMatch("doesn't exist");
  expect((await ask(CREATE_COMMENT_MUTATION, { input: { ...own, ...content, text: ' ' } })).error).toMatch(
    "Field 'text'",
  );
});

test('saving twice and unsaving what isn’t saved are no failures', async () => {
  const { ask, user } = await brandon();
  const [post] = (await ask(GET_POSTS_BY_ARTIST_PROFILE_QUERY, maren)).data.getPostByArtistProfile;
  const thing = { profileId: user.profileId, contentId: post?.id ?? '', contentType: 'POST' as const };
  const first = (await ask(SAVE_CONTENT_MUTATION, thing)).data.saveContent;
  // The second save must give the same answer as the first, not a failure or a different record.
  expect((await ask(SAVE_CONTENT_MUTATION, thing)).data.saveContent).toEqual(first);
  // The names only label the two rounds: the first removes what was saved, the second finds
  // nothing to remove and must succeed as well.
  for (const _ of ['saved', 'not saved']) {
    expect((await ask(UNSAVE_CONTENT_MUTATION, thing)).data.unsaveContent.success).toBe(true);
  }
});

test('comments and people can be reported; what happens in a conversation by its participants', async () => {
  const { ask, user } = await brandon();
  const { albumId: contentId } = await albumOfMaren();
  const [comment] = (await ask(GET_COMMENTS_QUERY, { contentId, type: 'ALBUM' })).data.getComments;
  // The type sent stays POST whether the id is a comment's, a profile's or nobody's. Only the id
  // differs between the three calls.
  const report = (id = '') =>
    ask(CREATE_REPORT_MUTATION, { input: { contentId: id, contentType: 'POST', reason: ['spam'] } });
  expect((await report(comment?.id)).data.createReport.success).toBe(true);
  expect((await report(maren.profileId)).data.createReport.success).toBe(true);
  expect((await report('nothing')).error).toMatch("doesn't exist");

  const { profileId: ownId } = user;
  // Writes the conversation straight into the document store, then reports maren in it. With
  // brandon among the participants this succeeds; between two others it is refused.
  const reportIn = async (participantIds: string[]) => {
    const conversationId = participantIds.join('_');
    await backend.control('documents', { path: `chats/${conversationId}`, data: { participantIds } });
    const input = { conversationId, reportedProfileId: maren.profileId, reason: ['spam'] };
    return ask(CREATE_CHAT_PROFILE_REPORT_MUTATION, { input });
  };
  expect((await reportIn([ownId, maren.profileId])).data.createChatProfileReport.success).toBe(true);
  expect((await reportIn([maren.profileId, profileId('frejalund')])).error).toMatch("isn't yours");
});

test('who published something deletes it, with all that people left there', async () => {
  const { albumId } = await albumOfMaren();
  const fan = await brandon();
  const artist = await backend.signIn('maren@artist.test');
  const remove = async ({ ask, user }: typeof fan) =>
    (await ask(DELETE_ALBUM_MUTATION, { input: { albumId, profileId: user.profileId } })).data.deleteAlbum
      .success;
  // The fan has to try first. After the artist's turn there would be no album left to refuse him.
  expect(await remove(fan)).toBe(false);
  expect(await remove(artist)).toBe(true);
  expect((await fan.ask(GET_COMMENTS_QUERY, { contentId: albumId, type: 'ALBUM' })).error).toMatch(
    "doesn't exist",
  );
});
