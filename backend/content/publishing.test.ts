/*
 * Runs the app's own GraphQL documents against a test backend to pin down who can publish, whose
 * files can be used, and what an update leaves alone. One backend and two signed-in artists serve
 * all the tests, so what one test stores is still there for the next. Each test therefore uploads
 * its own files. Uploads take the app's route: ask for an address, PUT the bytes there, then use
 * the key or media id.
 */
import {
  CREATE_POST_MUTATION,
  DELETE_POST_MUTATION,
  UPDATE_POST_MUTATION,
} from '../../src/features/catalogue/posts/documents';
import { CREATE_VIDEO_MUTATION, UPDATE_VIDEO_MUTATION } from '../../src/features/catalogue/videos/documents';
import {
  CONFIRM_MEDIA_UPLOAD_MUTATION,
  GENERATE_MEDIA_UPLOAD_URL_MUTATION,
  GET_IMAGE_UPLOAD_URL_MUTATION,
} from '../../src/features/media/uploads/documents';
import { startTestBackend, type TestBackend } from '../testBackend';

type Person = Awaited<ReturnType<TestBackend['signIn']>>;

const NOT_OWN = "This file isn't one of your uploads. Please choose it again.";

let backend: TestBackend;
let maren: Person;
let juno: Person;
let profileId: string;
beforeAll(async () => {
  backend = await startTestBackend();
  maren = await backend.signIn('maren@artist.test');
  juno = await backend.signIn('juno@artist.test');
  profileId = maren.user.profileId;
});
afterAll(() => backend.stop());

const put = (url: string, type: string) =>
  fetch(url, { method: 'PUT', headers: { 'Content-Type': type }, body: 'a file' });

/**
 * Gives the key that posts and covers refer to, once the bytes are there. The file belongs to
 * whoever is passed in, which is how the tests get a foreign one.
 */
async function uploadPicture({ ask }: Person): Promise<string> {
  const input = { mimeType: 'image/jpeg', filename: 'a.jpg' };
  const { data } = await ask(GET_IMAGE_UPLOAD_URL_MUTATION, { input });
  await put(data.getImageUploadUrl.uploadUrl, 'image/jpeg');
  return data.getImageUploadUrl.key;
}

/**
 * Splits the upload in two, so that a test can try the mediaId before the file is there. arrive
 * sends the bytes and then confirms them.
 */
async function announceVideo({
  ask,
  user,
}: Person): Promise<{ mediaId: string; arrive: () => Promise<void> }> {
  const file = { type: 'VIDEO' as const, mimeType: 'video/mp4', filename: 'a.mp4' };
  const { data } = await ask(GENERATE_MEDIA_UPLOAD_URL_MUTATION, {
    input: { ...file, artistId: user.profileId },
  });
  const { mediaId, uploadUrl } = data.generateMediaUploadUrl;
  return {
    mediaId,
    async arrive() {
      await put(uploadUrl, 'video/mp4');
      await ask(CONFIRM_MEDIA_UPLOAD_MUTATION, { input: { mediaId, etag: 'uploaded-1' } });
    },
  };
}

test.each(['brandon@fan.test', 'kystlinje@brand.test'])('%s can publish nothing', async (email) => {
  const { ask, user } = await backend.signIn(email);
  const input = { profileId: user.profileId, text: 'Not by an artist' };
  expect((await ask(CREATE_POST_MUTATION, { input })).error).toBe('Only artists can do this.');
});

test('a post takes only its own pictures; what an update leaves out stays, and an empty text clears', async () => {
  const [first, second] = [await uploadPicture(maren), await uploadPicture(maren)];
  const foreign = await uploadPicture(juno);
  const stolen = { profileId, text: 'Mine', imageKeys: [foreign] };
  expect((await maren.ask(CREATE_POST_MUTATION, { input: stolen })).error).toBe(NOT_OWN);

  const input = { profileId, text: ' A text ', imageKeys: [first, second], isExclusive: true };
  const created = (await maren.ask(CREATE_POST_MUTATION, { input })).data.createPost.data;
  expect(created).toMatchObject({ text: 'A text', isExclusive: true });
  const postId = created?.id ?? '';

  // Gives the refusal's text or the changed post, so that one helper serves both kinds of
  // expectation.
  const update = async (changes: object) => {
    const answer = await maren.ask(UPDATE_POST_MUTATION, { postId, input: { profileId, ...changes } });
    return answer.error ?? answer.data.updatePost.data;
  };
  // Only imageKeys is sent: the first picture goes, while text and isExclusive must stay.
  expect(await update({ imageKeys: [second] })).toMatchObject({
    text: 'A text',
    images: [expect.stringContaining(second)],
    isExclusive: true,
  });
  // An empty text is a sent value and clears to null. The one picture left by the update before
  // must survive it.
  expect(await update({ text: '' })).toMatchObject({ text: null, images: [expect.anything()] });
  expect(await update({ imageKeys: [foreign] })).toBe(NOT_OWN);
  // Juno acts in her own name here, so it is the post's owner that doesn't match, and the answer
  // is the same as for a post that is gone.
  const asJuno = { postId, input: { profileId: juno.user.profileId, text: 'Mine now' } };
  expect((await juno.ask(UPDATE_POST_MUTATION, asJuno)).error).toBe("This doesn't exist any more.");
});

test('a picture that only subscribers got stays closed when its post is gone, until an open one shows it', async () => {
  const key = await uploadPicture(maren);
  // Fetched without signing in, so the status shows what anybody with the address gets.
  const statusOfPicture = async () => (await fetch(`${backend.url}/${key}`)).status;
  const publish = async (isExclusive: boolean) => {
    const input = { profileId, text: 'News', imageKeys: [key], isExclusive };
    return (await maren.ask(CREATE_POST_MUTATION, { input })).data.createPost.data?.id ?? '';
  };
  const postId = await publish(true);
  expect(await statusOfPicture()).toBe(403);
  // With the post gone, no row says any more that the picture was exclusive. The 403 that follows
  // shows that the backend remembers it separately.
  await maren.ask(DELETE_POST_MUTATION, { postId, profileId });
  expect(await statusOfPicture()).toBe(403);
  // The same key in an open post: a post that holds the picture now counts for more than the
  // memory of the deleted one, so 403 turns into 200.
  await publish(false);
  expect(await statusOfPicture()).toBe(200);
});

test('a video needs a file that has arrived, and keeps its cover until another one comes', async () => {
  const { mediaId, arrive } = await announceVideo(maren);
  const cover = await uploadPicture(maren);
  const input = { profileId, mediaId, title: 'Night', coverImageKey: cover };
  // A function, because the same request is made twice: refused before the file arrives, accepted
  // after. Only arrive lies between the two.
  const create = () => maren.ask(CREATE_VIDEO_MUTATION, { input });
  expect((await create()).error).toBe(NOT_OWN);
  await arrive();
  const created = (await create()).data.createVideo.data;
  expect(created).toMatchObject({ title: 'Night', coverImageKey: cover, videoUrl: expect.any(String) });

  const update = async (changes: object) => {
    const variables = { videoId: created?.id ?? '', input: { profileId, ...changes } };
    const answer = await maren.ask(UPDATE_VIDEO_MUTATION, variables);
    return answer.error ?? answer.data.updateVideo.data;
  };
  // A title of nothing but spaces counts as empty and is refused. The next update sends a title
  // alone, and the cover has to stay.
  expect(await update({ title: ' ' })).toBe('Please enter a title.');
  expect(await update({ title: 'Day' })).toMatchObject({ title: 'Day', coverImageKey: cover });
});
