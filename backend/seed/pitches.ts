/*
 * Fills the database with a few extra artists, the pitches of one publisher and the applications
 * sent to them. Each pitch is written down with its questions and applications nested inside;
 * seedPitches takes that apart into one pitch record and separate application records that point
 * back to it by id. Answers are matched to questions by position alone. Ids are built from titles,
 * question texts and usernames, so changing such a text changes what the id is made from.
 */
import type { Database } from '../database';
import type { ApplicationStatus } from '../pitchApplications/records';
import type { PitchCategory } from '../pitches/records';
import { createProfile } from '../profiles/ownership';
import { profileId } from './accounts';
import { type GenreName, genreId } from './genres';
import { type Age, momentAgo, momentAhead } from './moments';
import { seedId } from './seedId';

/**
 * A pitch as it is written below. Title, category, honorarium and endAt go into the record as they
 * are; the other fields are renamed, converted or split off first.
 */
interface SeededPitch {
  title: string;
  category: PitchCategory;
  /**
   * Not in cents, and a fraction is fine, as in 1800.5.
   */
  honorarium: number;
  age: Age;
  /**
   * A finished moment and not an age, since it can lie on either side of now: three weeks ahead
   * for an open pitch, nine weeks back for one that is over. It is worked out when the module
   * loads, the ages on each run of seedPitches.
   */
  endAt: string;
  /**
   * Folder and name without the extension: photos/three-cups becomes
   * uploads/images/photos/three-cups.jpg.
   */
  cover: string;
  text: string;
  /**
   * The order counts, because answers carry no question of their own. Where a pitch has two
   * questions the required one comes first, so an applicant with a single answer has still
   * answered it.
   */
  questions: { question: string; required: boolean }[];
  applications: SeededApplication[];
}

interface SeededApplication {
  /**
   * A username, from which the profile id is made. One applicant can stand only once below a
   * pitch, as the application's id consists of just these two.
   */
  by: string;
  age: Age;
  status?: ApplicationStatus;
  /** When that became the status. */
  since?: Age;
  /**
   * Given for the invited, confirmed and completed applications; the others get null.
   */
  invitationDeadline?: string;
  /** In the order of the questions. */
  answers?: string[];
  /**
   * Bare names, unlike the cover: the photos folder is added later, so night-ferry becomes
   * uploads/images/photos/night-ferry.jpg.
   */
  pictures?: string[];
}

/** Artists who are new here and have published nothing. */
const NEWCOMERS: Record<string, { fullName: string; genres: GenreName[] }> = {
  'ida.falster': { fullName: 'Ida Falster', genres: ['Folk', 'Classical'] },
  bolgebryder: { fullName: 'Bølgebryder', genres: ['Indie', 'Rock'] },
  'teo.lindqvist': { fullName: 'Teo Lindqvist', genres: ['Ambient'] },
  vinterlyd: { fullName: 'Vinterlyd', genres: ['Choir', 'Electronic'] },
};

/** What Kystlinje Kaffe has published. */
const PITCHES: SeededPitch[] = [
  {
    title: 'Songs for slow mornings',
    category: 'Music',
    honorarium: 4500,
    age: '3d',
    endAt: momentAhead('3w'),
    cover: 'photos/three-cups',
    text: 'We open at seven, and nobody talks before eight. Write us one song for that hour: four minutes at most, no drums before the second cup. It plays in our three coffee bars from February, with your name on every cup sleeve.',
    questions: [
      { question: 'Which of your songs comes closest to a slow morning?', required: true },
      { question: 'Would you play it live in Svendborg once?', required: false },
    ],
    applications: [
      {
        by: 'tidevandtrio',
        age: '2h',
        answers: ['“Ebb”. It was recorded before breakfast.', 'Yes, if there is room for a piano.'],
      },
      {
        by: 'ida.falster',
        age: '5h',
        answers: ['A waltz for harp that has no name yet. I play it while the kettle boils.'],
      },
      {
        by: 'marenskov',
        age: '9h',
        status: 'shortlisted',
        since: '3h',
        answers: ['“Sidste færge hjem”, the version without the wind.', 'I take the first ferry.'],
        pictures: ['night-ferry', 'notebook', 'guitar-by-the-window', 'cabin', 'lighthouse'],
      },
      {
        by: 'juno.brask.jazz',
        age: '14h',
        answers: ['“Two Rooms”: one voice, one bass, no hurry.', 'With pleasure.'],
        pictures: ['bass-by-the-lamp'],
      },
      { by: 'teo.lindqvist', age: '20h', answers: ['I make tapes of fog. One of them is eight hours long.'] },
      {
        by: 'amaradelorme',
        age: '1d 3h',
        status: 'shortlisted',
        since: '3h',
        answers: ['“Windows Open”, sung sitting down.', 'Only if I get to choose the cake.'],
        pictures: ['tenth-floor', 'gold-dress'],
      },
      {
        by: 'stormelg',
        age: '1d 6h',
        status: 'rejected',
        since: '3h',
        answers: ['“Takkernes tid”. It wakes people up.', 'We bring our own amplifiers.'],
        pictures: ['amplifiers'],
      },
      { by: 'rasmuselgaard', age: '1d 9h', answers: ['“Min fars jakke”. He drank it black.', 'Yes.'] },
      { by: 'vinterlyd', age: '1d 15h', answers: ['Six of us humming. You hardly notice when it begins.'] },
      {
        by: 'koboltkor',
        age: '2d',
        status: 'shortlisted',
        since: '3h',
        answers: ['“Havblik”.', 'All nineteen of us?'],
      },
      { by: 'lilleelg', age: '2d 4h', answers: ['I have one song, and it is slow.'] },
      { by: 'bolgebryder', age: '2d 18h', answers: ['Our loudest one, played very quietly.', 'Any day.'] },
    ],
  },
  {
    title: 'Concert on the quay',
    category: 'Events & Experiences',
    honorarium: 12000,
    age: '12d',
    endAt: momentAhead('6d'),
    cover: 'posters/harbour-hall',
    text: 'On the first mild evening of the year we push the tables aside and open the doors to the water. Forty minutes each, two hundred people, coffee until midnight.',
    questions: [],
    applications: [
      {
        by: 'marenskov',
        age: '8d',
        status: 'invited',
        since: '3d',
        invitationDeadline: momentAhead('2d'),
        pictures: ['night-ferry'],
      },
      { by: 'amaradelorme', age: '9d', status: 'invited', since: '3d', invitationDeadline: momentAgo('1d') },
      {
        by: 'tidevandtrio',
        age: '10d',
        status: 'confirmed',
        since: '1d',
        invitationDeadline: momentAhead('1d'),
      },
    ],
  },
  {
    title: 'A jingle for the harbour kiosk',
    category: 'Brand & Marketing',
    honorarium: 1800.5,
    age: '14w',
    endAt: momentAgo('9w'),
    cover: 'stills/pier-session',
    text: 'Five seconds that make people think of cinnamon buns.',
    questions: [{ question: 'How do cinnamon buns sound?', required: true }],
    applications: [
      {
        by: 'koboltkor',
        age: '12w',
        status: 'completed',
        since: '8w',
        invitationDeadline: momentAgo('10w'),
        answers: ['Like nineteen people breathing in.'],
      },
    ],
  },
];

export function seedPitches(database: Database) {
  // Comes first so that the newcomers' profiles exist before applications point at them.
  seedNewcomers(database);
  for (const { age, text, cover, questions, applications, ...pitch } of PITCHES) {
    const id = seedId(`pitch ${pitch.title}`);
    // The pitch's id is part of the question's, so two pitches may ask the same thing and still
    // have separate questions.
    const asked = questions.map((question) => ({ ...question, id: seedId(`${id} ${question.question}`) }));
    database.pitches.add({
      ...pitch,
      id,
      profileId: profileId('kystlinjekaffe'),
      description: text,
      cover: `uploads/images/${cover}.jpg`,
      questions: asked,
      createdAt: momentAgo(age),
      updatedAt: momentAgo(age),
    });
    // Without a since, the application was last updated when it was sent. That default reads age,
    // which must therefore stand before it in the pattern. This age is the application's own and
    // hides the pitch's.
    for (const {
      by,
      age,
      status = 'submitted',
      since = age,
      invitationDeadline = null,
      ...sent
    } of applications) {
      // The answers follow the questions, not the other way round: with two questions and one
      // answer, the second is stored as an empty string, and an answer beyond the last question
      // would be dropped. The agreed honorarium is copied from the pitch only once an application
      // is confirmed or completed, so the completed jingle carries 1800.5. For other statuses the
      // spread adds nothing, and the field is absent rather than null.
      database.pitchApplications.add({
        id: seedId(`application ${by} ${id}`),
        pitchId: id,
        profileId: profileId(by),
        status,
        answers: asked.map(({ id, question }, index) => ({
          id,
          question,
          answer: sent.answers?.[index] ?? '',
        })),
        attachments: (sent.pictures ?? []).map((name) => `uploads/images/photos/${name}.jpg`),
        submittedAt: momentAgo(age),
        updatedAt: momentAgo(since),
        invitationDeadline,
        ...((status === 'confirmed' || status === 'completed') && { agreedHonorarium: pitch.honorarium }),
      });
    }
  }
}

/**
 * Adds a user and then a profile for each newcomer, in that order because createProfile is handed
 * the user. The email is made from the username, and the user's id from the email. Genres are
 * written by name and stored by id. The creation moment is fixed, while pitches and applications
 * count back from now.
 */
function seedNewcomers(database: Database) {
  for (const [username, { fullName, genres }] of Object.entries(NEWCOMERS)) {
    const email = `${username}@artist.test`;
    const user = database.users.add({ id: seedId(`user ${email}`), email, role: 'artist' });
    createProfile(database, user, {
      id: profileId(username),
      username,
      fullName,
      genreIds: genres.map(genreId),
      isApproved: true,
      createdAt: '2026-12-01T12:00:00.000Z',
    });
  }
}
