/*
 * Gives one piece of content its likes and comments. A number read from the content's id decides
 * which fans like it and, where no talk was written, which of them comment and with what words.
 * Users and profiles must be seeded first, since the fans are found there.
 */
import type { Position } from '../content/access';
import type { Database } from '../database';
import type { CommentContentType } from '../graphql/resolvers.generated';
import { profileId } from './accounts';
import type { SeededContent, Talk } from './records';
import { seedId } from './seedId';

/** What people say below things that have no talk of their own. */
const SHORT_COMMENTS = [
  'This one stays in my head.',
  'Åh, hvor er den fin.',
  'Heard it on the bus and missed my stop.',
  'More of this, please!',
  'Jeg har allerede sendt den til min søster.',
  'You make January bearable.',
  'Kan I ikke komme til Bornholm?',
  'I wasn’t ready for the ending.',
  'Second time today. No regrets.',
  'Tak for det her.',
  'My daughter asks who made it. I said: friends.',
  'Hvornår kommer I til Esbjerg?',
  'Goosebumps, and it isn’t even cold here.',
  'Played it for my grandmother. She nodded.',
  'Det lyder som den aften på havnen.',
  'Finally!',
  'I’d like to order ten of these.',
  'Smukt!',
];

type Reactions = Pick<SeededContent, 'talk' | 'likedBy' | 'isFavourite'>;

/**
 * Keeps the talk below old content within two days of its publication.
 */
const TWO_DAYS_MS = 2 * 86_400_000;

/** Likes and comments. Who reacts to what depends on ids only, so it is the same at every start. */
export function seedReactions(
  database: Database,
  type: CommentContentType,
  content: Position,
  { talk = [], likedBy = [], isFavourite = false }: Reactions,
) {
  // Six hex digits, so the id has to begin with them.
  const number = Number.parseInt(content.id.slice(0, 6), 16);
  const fans = database.profiles.filter(({ userId }) => database.users.get(userId)?.role === 'fan');
  const share = isFavourite ? 100 : 12 + (number % 70);
  // With number 1000 the share is 32: fans 0 and 3 score 0 and 11 and like it, fans 1 and 2 score
  // 37 and 74 and don't. As 37 and 100 have no common factor, a hundred fans in a row get a
  // hundred different scores, and exactly the share of them likes it.
  const likers = fans.filter((_, index) => (number + index * 37) % 100 < share);
  // The like's id is made of content and profile, so likedBy should not repeat anybody.
  for (const id of [...likers.map(({ id }) => id), ...likedBy.map(profileId)]) {
    database.likes.add({
      id: `${content.id} ${id}`,
      contentId: content.id,
      profileId: id,
      createdAt: content.createdAt,
    });
  }

  const said = talk.length > 0 ? talk : somethingSaid(number, likers);
  const created = Date.parse(content.createdAt);
  // Flattened, each comment counts as two strings, so the last one falls before the middle of the
  // span and never in the future.
  const step = Math.min(Date.now() - created, TWO_DAYS_MS) / (said.flat(2).length + 1);
  let moment = created;
  const add = (username: string, text: string, repliesTo: string | null): string => {
    moment += step;
    const { id } = database.comments.add({
      id: seedId(`comment ${content.id} ${username} ${text}`),
      contentId: content.id,
      type,
      repliesTo,
      profileId: profileId(username),
      text,
      createdAt: new Date(moment).toISOString(),
    });
    return id;
  };
  for (const [username, text, ...replies] of said) {
    const id = add(username, text, null);
    // Replies all hang on the thread's first comment, not on one another.
    for (const [answering, answer] of replies) add(answering, answer, id);
  }
}

function somethingSaid(number: number, people: { username: string }[]): Talk[] {
  return people.slice(0, number % 5).map(({ username }, index) => {
    return [username, SHORT_COMMENTS[(number + index * 5) % SHORT_COMMENTS.length] ?? ''];
  });
}
