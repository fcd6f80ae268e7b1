import {
  ARTIST_ACCOUNT_VALIDATION_MUTATION,
  ARTIST_LOGIN_MUTATION,
  ARTIST_SETUP_MUTATION,
  B2B_LOGIN_MUTATION,
  B2B_SETUP_MUTATION,
  FAN_LOGIN_MUTATION,
  FAN_SETUP_MUTATION,
  FINISH_ARTIST_SIGN_UP_MUTATION,
  FINISH_FAN_SIGN_UP_MUTATION,
  SEND_OTP_MUTATION,
} from '../../src/features/accounts/documents';
import { GET_GENRES_QUERY } from '../../src/features/accounts/genres/documents';
import {
  MY_ARTIST_SUBSCRIPTIONS_QUERY,
  SUBSCRIBE_TO_ARTIST_MUTATION,
} from '../../src/features/payments/subscriptions/documents';
import { GET_ARTIST_LIST_QUERY } from '../../src/features/people/artists/documents';
import { GET_PROFILE_QUERY, UPDATE_PROFILE_MUTATION } from '../../src/features/profiles/documents';
import { profileId as seededProfileId } from '../seed/accounts';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
beforeEach(() => backend.control('reset', {}));
afterAll(() => backend.stop());

/** What the mail to this address says. */
async function codeFor(email: string): Promise<string> {
  await backend.askWith()(SEND_OTP_MUTATION, { input: { email } });
  const [mail] = await backend.control(`mail?to=${email.trim().toLowerCase()}`);
  return mail.code;
}

const PLACE = { location: 'Aarhus', latitude: 56.16, longitude: 10.2 };

test('a new fan signs in, finishes the sign-up and is known from then on', async () => {
  const ask = backend.askWith();
  const otp = await codeFor(' New.Fan@Fan.test');
  const { data } = await ask(FAN_LOGIN_MUTATION, { input: { email: 'new.fan@fan.test', otp } });
  const { user } = data.fanLogin ?? {};
  expect(data.fanLogin).toMatchObject({ user: { role: 'fan', profileId: null }, isNewUser: true });

  const askAsFan = backend.askWith(data.fanLogin?.tokens?.accessToken);
  // The address in the input is somebody else's; the token's counts. 0 and 0 stand for an unknown place.
  const input = {
    email: 'brandon@fan.test',
    username: 'newfan',
    location: 'Aarhus',
    latitude: 0,
    longitude: 0,
  };
  const signedUp = (await askAsFan(FINISH_FAN_SIGN_UP_MUTATION, { input })).data.fanSignUp;
  // The answer may have been lost: the next try doesn't stumble over the profile that the first one made.
  const again = (await askAsFan(FINISH_FAN_SIGN_UP_MUTATION, { input })).data.fanSignUp;
  expect(again.profileId).toBe(signedUp.profileId);

  const profileId = signedUp.profileId ?? '';
  const { getProfile } = (await askAsFan(GET_PROFILE_QUERY, { profileId })).data;
  expect(getProfile).toMatchObject({
    id: user?.id,
    profileId,
    username: 'newfan',
    email: 'new.fan@fan.test',
    locationName: 'Aarhus',
  });
  expect(profileId).not.toBe(user?.id);

  const later = await ask(FAN_LOGIN_MUTATION, {
    input: { email: 'new.fan@fan.test', otp: await codeFor('new.fan@fan.test') },
  });
  expect(later.data.fanLogin).toMatchObject({ isNewUser: false, user: { profileId } });
});

test.each([
  ['maren@artist.test', FAN_LOGIN_MUTATION, 'FAN_ROLE_MISMATCH'],
  ['brandon@fan.test', ARTIST_LOGIN_MUTATION, 'ARTIST_ROLE_MISMATCH'],
  ['maren@artist.test', B2B_LOGIN_MUTATION, 'BRAND_ROLE_MISMATCH'],
  ['sonja@artist.test', ARTIST_LOGIN_MUTATION, 'ACCOUNT_PENDING_APPROVAL'],
] as const)('%s gets no session through another door', async (email, login, code) => {
  const { data, ...rest } = await backend.askWith()(login, { input: { email, otp: await codeFor(email) } });
  expect({ ...rest, told: Object.values(data) }).toEqual({ status: 200, told: [null], error: code });
});

test('who picked the wrong kind can start over until something is given that only that kind has', async () => {
  const email = 'undecided@fan.test';
  const beFan = async () =>
    backend.askWith()(FAN_LOGIN_MUTATION, { input: { email, otp: await codeFor(email) } });
  const asNewFan = { isNewUser: true, user: { role: 'fan', profileId: null } };

  const first = await backend.signIn(email, 'brand');
  expect(first.user.profileId).toEqual(expect.any(String));
  const subscription = { artistProfileId: seededProfileId('marenskov') };
  expect((await first.ask(SUBSCRIBE_TO_ARTIST_MUTATION, subscription)).data).toMatchObject({
    subscribeToArtist: { isFree: true, hasAccess: true },
  });
  expect((await beFan()).data.fanLogin).toMatchObject(asNewFan);
  const fan = await backend.signIn(email, 'fan');
  expect((await fan.ask(MY_ARTIST_SUBSCRIPTIONS_QUERY)).data.myArtistSubscriptions ?? []).toEqual([]);

  const artist = await backend.signIn(email, 'artist');
  const signUp = { username: 'undecided', stageName: 'Undecided', ...PLACE };
  expect((await artist.ask(FINISH_ARTIST_SIGN_UP_MUTATION, { input: signUp })).error).toBeUndefined();
  expect((await beFan()).data.fanLogin).toMatchObject(asNewFan);

  const brand = await backend.signIn(email, 'brand');
  const { profileId } = brand.user;
  const setup = { profileId, bio: 'Since 1962.', notificationsEnabled: false, genreIds: [] };
  expect((await brand.ask(B2B_SETUP_MUTATION, { input: setup })).error).toBeUndefined();
  expect((await beFan()).error).toBe('FAN_ROLE_MISMATCH');
  expect((await backend.signIn(email, 'brand')).user.profileId).toBe(profileId);
});

test.each([
  ['brandon', 'This username is taken. Please choose another one.'],
  ['BRANDON', 'This username is taken. Please choose another one.'],
  ['ab', 'A username has 3 to 30 characters.'],
  ['<script>', 'A username can only have letters, digits, dots, hyphens and underscores.'],
])('the username %s is refused in a plain sentence', async (username, sentence) => {
  const { ask } = await backend.signIn('fresh@fan.test', 'fan');
  const { error } = await ask(FINISH_FAN_SIGN_UP_MUTATION, { input: { username, ...PLACE } });
  expect(error).toBe(sentence);
});

test('an artist applies, waits and is let in', async () => {
  const email = 'hopeful@artist.test';
  const login = async () =>
    backend.askWith()(ARTIST_LOGIN_MUTATION, { input: { email, otp: await codeFor(email) } });
  const { ask } = await backend.signIn(email, 'artist');
  const signUp = { username: 'hopeful', stageName: 'The Hopeful', ...PLACE };
  const { profileId } = (await ask(FINISH_ARTIST_SIGN_UP_MUTATION, { input: signUp })).data.artistSignUp;
  if (!profileId) throw new Error('No profile was made');
  expect((await login()).data.artistLogin).toMatchObject({ isNewUser: false, isAccountValidation: false });

  // Until then the profile can only finish its application, and nobody else sees it.
  const setup = { input: { profileId, bio: 'Soon.' } };
  expect((await ask(ARTIST_SETUP_MUTATION, setup)).error).toMatch('needs admin approval');
  const brandon = await backend.signIn('brandon@fan.test');
  expect((await brandon.ask(GET_PROFILE_QUERY, { profileId })).error).toBe("This profile doesn't exist.");

  const application = {
    profileId,
    phone_number: '+4520304050',
    verification_links: ['music.example/Hopeful'],
  };
  await ask(ARTIST_ACCOUNT_VALIDATION_MUTATION, { input: application });
  expect((await login()).error).toBe('ACCOUNT_PENDING_APPROVAL');
  expect((await ask(GET_ARTIST_LIST_QUERY)).data.getArtistList.map(({ id }) => id)).not.toContain(profileId);

  await backend.control('approve', { profileId });
  expect((await login()).data.artistLogin).toMatchObject({
    isAccountValidation: true,
    isVerified: true,
    isSetup: false,
  });
  expect((await ask(ARTIST_SETUP_MUTATION, setup)).data.artistSetup.success).toBe(true);
  // Without a price, nobody can subscribe.
  expect((await login()).data.artistLogin?.isSetup).toBe(false);
  await ask(ARTIST_SETUP_MUTATION, { input: { ...setup.input, subscriptionAmount: 49 } });
  expect((await login()).data.artistLogin?.isSetup).toBe(true);
});

test('an artist with one approved profile enters with it, whatever else is under way', async () => {
  const { ask, user } = await backend.signIn('rasmus@artist.test');
  const input = { username: 'fourth', stageName: 'Fourth', ...PLACE };
  const { profileId } = (await ask(FINISH_ARTIST_SIGN_UP_MUTATION, { input })).data.artistSignUp;
  expect(profileId).not.toBe(user.profileId);
  const later = await backend.signIn('rasmus@artist.test');
  expect(later.user.profileId).toBe(user.profileId);
});

test('a set-up changes only the fields that it carries; an empty list empties', async () => {
  const { ask, user } = await backend.signIn('brandon@fan.test');
  const { profileId } = user;
  const genresOf = async () => (await ask(GET_PROFILE_QUERY, { profileId })).data.getProfile.genres;
  const before = await genresOf();
  await ask(FAN_SETUP_MUTATION, { input: { profileId, isEnableNotifications: true } });
  expect(await genresOf()).toEqual(before);

  const { getGenres } = (await ask(GET_GENRES_QUERY)).data;
  const [first] = getGenres;
  await ask(FAN_SETUP_MUTATION, { input: { profileId, genreids: first ? [first.id] : [] } });
  expect(await genresOf()).toEqual([first?.name]);
  await ask(FAN_SETUP_MUTATION, { input: { profileId, genreids: [] } });
  expect(await genresOf()).toEqual([]);
});

test("somebody else's profile can be read without its address, and not changed", async () => {
  const maren = await backend.signIn('maren@artist.test');
  const { ask } = await backend.signIn('brandon@fan.test');
  const { profileId } = maren.user;
  const { getProfile } = (await ask(GET_PROFILE_QUERY, { profileId, userId: maren.user.id })).data;
  expect(getProfile).toMatchObject({ fullName: 'Maren Skov', email: null, category: 'artist' });

  // Anything with "Unauthorized" or a 401 would sign Brandon out.
  const refused = await ask(UPDATE_PROFILE_MUTATION, { input: { profileId, fullName: 'Brandon' } });
  expect(refused).toMatchObject({ status: 200, error: 'This profile belongs to somebody else.' });
});
