/*
 * Takes applications through their whole life from both sides, with the app's own GraphQL
 * documents against a test backend. The helpers sign people in, send an application and read its
 * status, and the tests combine them with the steps of brand and artist. The pitches are found by
 * title in a seeded database built here, so its ids have to be the same as those in the backend.
 */
import {
  APPLY_TO_PITCH_MUTATION,
  COMPLETE_APPLICATION_MUTATION,
  GET_ARTIST_APPLICATIONS_QUERY,
  GET_PITCH_APPLICATION_DETAILS_QUERY,
  GET_PITCH_APPLICATIONS_QUERY,
  REJECT_APPLICATION_MUTATION,
  RESPOND_TO_INVITATION_MUTATION,
  SEND_INVITATION_MUTATION,
  SHORTLIST_APPLICATION_MUTATION,
} from '../../src/features/marketplace/applications/documents';
import {
  CLOSE_PITCH_MUTATION,
  DELETE_PITCH_MUTATION,
  GET_PITCH_BY_ID_QUERY,
  GET_PITCH_QUESTIONS_QUERY,
  UPDATE_PITCH_MUTATION,
} from '../../src/features/marketplace/pitches/documents';
import { seededDatabase } from '../seed/seed';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
// Tests close, edit and delete the same two pitches, so each needs the seed restored.
beforeEach(() => backend.control('reset', {}));
afterAll(() => backend.stop());

const { pitches } = seededDatabase();
const idOf = (title: string) => pitches.find((pitch) => pitch.title === title)?.id ?? '';
const SONGS = idOf('Songs for slow mornings');
const CONCERT = idOf('Concert on the quay');

const kystlinje = () => backend.signIn('kystlinje@brand.test');
/** Has applied to nothing. */
const newcomer = () => backend.signIn('juno@artist.test');

type Person = Awaited<ReturnType<TestBackend['signIn']>>;

/**
 * Answers just the first question, which is enough for the required ones. The questions are those
 * of `SONGS`, so a call for another pitch has to bring its own answers. `changes` is spread last
 * and replaces any default. The spaces around the answer are there to be trimmed.
 */
async function apply(
  { ask, user }: Person,
  changes: { pitchId?: string; attachmentKeys?: string[]; answers?: [] } = {},
) {
  const { data } = await ask(GET_PITCH_QUESTIONS_QUERY, { pitchId: SONGS });
  const answers = data.getPitchQuestions
    .slice(0, 1)
    .map(({ id }) => ({ questionId: id, answer: ' The slow one. ' }));
  const input = { pitchId: SONGS, profileId: user.profileId, answers, ...changes };
  return ask(APPLY_TO_PITCH_MUTATION, { input });
}

const statusOf = async ({ ask }: Person, applicationId: string) =>
  (await ask(GET_PITCH_APPLICATION_DETAILS_QUERY, { applicationId })).data.getPitchApplicationDetails?.status;

test('from the application to the end of the work, each side at its turn', async () => {
  const [brand, juno] = [await kystlinje(), await newcomer()];
  const { data } = await apply(juno);
  const applicationId = data.applyToPitch.applicationId ?? '';
  const ids = { pitchId: SONGS, applicationId };
  // A minute ahead, which leaves time for the invitation to be accepted before it expires.
  const invitationDeadline = new Date(Date.now() + 60_000).toISOString();
  const accepted = { applicationId, profileId: juno.user.profileId, response: 'ACCEPT' } as const;
  const steps = [
    ['shortlisted', () => brand.ask(SHORTLIST_APPLICATION_MUTATION, { input: ids })],
    ['invited', () => brand.ask(SEND_INVITATION_MUTATION, { input: { ...ids, invitationDeadline } })],
    ['confirmed', () => juno.ask(RESPOND_TO_INVITATION_MUTATION, { input: accepted })],
    ['completed', () => brand.ask(COMPLETE_APPLICATION_MUTATION, { input: ids })],
  ] as const;

  for (const [status, takeStep] of steps) {
    // Before each right step, the three others are tried and must be refused, twelve refusals in
    // all. The right step then has to work, which shows that the refused ones left the status as
    // it was.
    for (const [otherStatus, takeOther] of steps) {
      if (otherStatus !== status) expect((await takeOther()).error).toMatch(`can't become ${otherStatus}`);
    }
    expect((await takeStep()).error).toBeUndefined();
    expect(await statusOf(juno, applicationId)).toBe(status.toUpperCase());
  }
  expect((await brand.ask(REJECT_APPLICATION_MUTATION, { input: ids })).error).toMatch(/is completed/);
});

test('an application is sent once, whole, with own pictures, while the pitch is open', async () => {
  const [brand, juno] = [await kystlinje(), await newcomer()];
  // The empty list replaces the default answers, so the required question stays open.
  expect((await apply(juno, { answers: [] })).error).toMatch('all required questions');
  expect((await apply(juno, { attachmentKeys: ['uploads/images/photos/notebook.jpg'] })).error).toMatch(
    'your uploads',
  );
  expect((await apply(await backend.signIn('brandon@fan.test'))).error).toMatch('Only artists');

  await brand.ask(CLOSE_PITCH_MUTATION, { input: { pitchId: SONGS } });
  // This message, and not the one about having applied already, shows that the refused attempts
  // stored nothing: the search for an earlier application comes first.
  expect((await apply(juno)).error).toMatch('no more applications');
  // The reset opens the pitch again, and the people signed in before it can go on.
  await backend.control('reset', {});
  expect((await apply(juno)).error).toBeUndefined();
  expect((await apply(juno)).error).toMatch('already');
});

test('an application keeps the questions that were answered, and is told to both sides only', async () => {
  const [brand, juno] = [await kystlinje(), await newcomer()];
  const { data } = await apply(juno);
  const applicationId = data.applyToPitch.applicationId ?? '';
  // The title changes after the application was sent. The details must show the new title, which
  // is read from the pitch, beside the questions and answers kept in the application.
  await brand.ask(UPDATE_PITCH_MUTATION, {
    input: { pitchId: SONGS, title: 'Songs for slow days', category: 'Music', description: '' },
  });
  for (const person of [brand, juno]) {
    const answer = await person.ask(GET_PITCH_APPLICATION_DETAILS_QUERY, { applicationId });
    expect(answer.data.getPitchApplicationDetails).toMatchObject({
      pitchName: 'Songs for slow days',
      questions: [
        { question: 'Which of your songs comes closest to a slow morning?', answer: 'The slow one.' },
        { answer: '' },
      ],
    });
  }
  // An artist who is neither the sender nor the brand is refused.
  const maren = await backend.signIn('maren@artist.test');
  expect((await maren.ask(GET_PITCH_APPLICATION_DETAILS_QUERY, { applicationId })).error).toMatch('between');
});

test('an answer stays with the words that were asked, and a fee with who has agreed to it', async () => {
  const [brand, juno] = [await kystlinje(), await newcomer()];
  const { data } = await juno.ask(GET_PITCH_QUESTIONS_QUERY, { pitchId: SONGS });
  const [asked] = data.getPitchQuestions;
  if (!asked) throw new Error('The question is missing');
  // Sets the fee to 1 as well as the questions, so one helper serves both halves of the test.
  const change = (pitchId: string, questions: (typeof asked)[]) =>
    brand.ask(UPDATE_PITCH_MUTATION, {
      input: {
        pitchId,
        title: 'Cheaper',
        category: 'Music',
        description: '',
        honorariumAmount: 1,
        questions,
      },
    });
  // The question keeps its id in the input but asks something else. An answer sent with the id
  // read earlier must then be refused, or it would stand under words the artist never saw.
  await change(SONGS, [{ ...asked, question: 'Would you play for free?' }]);
  const answers = [{ questionId: asked.id, answer: 'With pleasure.' }];
  const input = { pitchId: SONGS, profileId: juno.user.profileId, answers };
  expect((await juno.ask(APPLY_TO_PITCH_MUTATION, { input })).error).toMatch('questions have changed');

  await change(CONCERT, []);
  const feeOf = async (address: string) => {
    const { ask, user } = await backend.signIn(address);
    const answer = await ask(GET_PITCH_BY_ID_QUERY, { pitchId: CONCERT, profileId: user.profileId });
    return answer.data.getPitchById?.honorariumAmount;
  };
  // The first artist still sees the fee from before the change, and the second sees the new one.
  // `honorariumOf` is given the artist's profile, so the same pitch can show two fees.
  expect([await feeOf('tidevand@artist.test'), await feeOf('maren@artist.test')]).toEqual([12000, 1]);
});

test('a brand can open all pictures of an application, also those from posts for subscribers', async () => {
  const brand = await kystlinje();
  const { data } = await brand.ask(GET_PITCH_APPLICATIONS_QUERY, { pitchId: SONGS, status: 'shortlisted' });
  const maren = data.getPitchApplications.find(({ artistName }) => artistName === 'Maren Skov');
  const details = await brand.ask(GET_PITCH_APPLICATION_DETAILS_QUERY, { applicationId: maren?.id ?? '' });
  const pictures = details.data.getPitchApplicationDetails?.attachments ?? [];
  // Fetched without any sign-in, so each address has to carry its own permission. All five must
  // open.
  const answers = await Promise.all(pictures.map((address) => fetch(address)));
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200, 200, 200]);
});

test('an invitation is answered by its artist, and before the deadline', async () => {
  const [maren, amara] = [
    await backend.signIn('maren@artist.test'),
    await backend.signIn('amara@artist.test'),
  ];
  const invitationOf = async ({ ask, user }: Person) => {
    const { data } = await ask(GET_ARTIST_APPLICATIONS_QUERY, {
      profileId: user.profileId,
      filter: 'opportunities',
    });
    return data.getArtistApplications[0]?.id ?? '';
  };
  const accept = ({ ask, user }: Person, applicationId: string) =>
    ask(RESPOND_TO_INVITATION_MUTATION, {
      input: { applicationId, profileId: user.profileId, response: 'ACCEPT' },
    });
  // This invitation is past its deadline in the seed, so no waiting is needed.
  expect((await accept(amara, await invitationOf(amara))).error).toMatch('expired');
  const own = await invitationOf(maren);
  // Amara acts through her own profile but names Maren's application. The next line shows that
  // this attempt has not used up the invitation.
  expect((await accept(amara, own)).error).toMatch("doesn't exist");
  expect((await accept(maren, own)).error).toBeUndefined();
});

test('a closed pitch goes on with what it has; a deleted one takes it along', async () => {
  const [brand, maren] = [await kystlinje(), await backend.signIn('maren@artist.test')];
  const other = await backend.signIn('lydhavn@brand.test');
  const input = { pitchId: CONCERT };
  // Both changes are tried by another brand first, while the pitch still exists and is open.
  for (const change of [CLOSE_PITCH_MUTATION, DELETE_PITCH_MUTATION] as const) {
    expect((await other.ask(change, { input })).error).toMatch('another brand');
  }
  const pitch = async ({ ask, user }: Person) =>
    (await ask(GET_PITCH_BY_ID_QUERY, { pitchId: CONCERT, profileId: user.profileId })).data.getPitchById;
  const applications = async () => {
    const asked = { pitchId: CONCERT, status: 'submitted' };
    return (await brand.ask(GET_PITCH_APPLICATIONS_QUERY, asked)).data?.getPitchApplications;
  };

  await brand.ask(CLOSE_PITCH_MUTATION, { input });
  expect((await apply(await newcomer(), { pitchId: CONCERT, answers: [] })).error).toMatch(
    'no more applications',
  );
  // Closing keeps the applications: the brand still counts three, while an artist gets null
  // instead of the number.
  expect(await pitch(brand)).toMatchObject({ isOwner: true, applicationCount: 3 });
  expect(await pitch(maren)).toMatchObject({ isOwner: false, applicationCount: null });

  // The three applications are all past `submitted`, so this list is empty although the count is
  // not.
  expect(await applications()).toEqual([]);
  await brand.ask(DELETE_PITCH_MUTATION, { input });
  expect(await pitch(maren)).toBeNull();
  const { data } = await maren.ask(GET_ARTIST_APPLICATIONS_QUERY, { profileId: maren.user.profileId });
  // No filter is given, so these are the active applications, and none for the deleted pitch may
  // be left among them.
  expect(data.getArtistApplications.map(({ pitchTitle }) => pitchTitle)).toEqual(['Songs for slow mornings']);
});
