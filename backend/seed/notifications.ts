/*
 * Gives two people a varied list of notifications and the choir a very long one. Most are derived
 * from what is already in the database, such as new content, comments and pitches, and go through
 * the same notify as real news. Doings without a recorded time are written out by hand, and two
 * announcements are stored directly as documents. It has to run after the other seeds, because it
 * reads their rows and rebuilds some of their ids.
 */
import type { Database } from '../database';
import type { DocumentStore } from '../docstore';
import { type Moment, type News, notify, type Sources } from '../notifications/notify';
import { notifyOfApplication } from '../notifications/pitches';
import { newsOfContent } from '../notifications/publishing';
import { newsOfComment, newsOfLike } from '../notifications/reactions';
import { profileId } from './accounts';
import { type Age, momentAgo } from './moments';
import { seedId } from './seedId';

/** What is older has been read. */
const UNREAD: Age = '30h';
/** What is older isn't kept. */
const KEPT: Age = '5w';
/** Kobolt Kor haven't looked since the summer. */
const UNREAD_OF_CHOIR = 600;

/**
 * These ids are made from the same words as the content they point to. If a text or title changes
 * there, it has to change here too, or the notification leads nowhere.
 */
const NOTEBOOK_POST = seedId(
  'marenskov Three pages from the album’s notebook. Yes, verse two of “Kajplads 9” used to be about soup. It was good soup. 0',
);
const ALBUM = seedId('marenskov album Nattens sejlplan 0');
const PLEDGE = seedId('pledge Kobolt Kor in a swimming pool');
const FERRY = seedId('marenskov competition Draw the ferry 0');

type Doing = Omit<News, 'by'>;

/**
 * Shared by several people in the lists below. Who did it is left out here and filled in when the
 * news is told.
 */
const FOLLOWED: Doing = { does: 'started following you', type: 'follow', isOnce: true };
const CONTRIBUTED: Doing = {
  does: 'contributed to your pledge',
  type: 'pledge',
  contentId: PLEDGE,
  data: { pledgeId: PLEDGE },
};

/** What the database doesn't know the time of. */
const DOINGS: Record<string, [age: Age, by: string, Doing][]> = {
  brandon: [
    [
      '9h',
      'marenskov',
      {
        does: 'liked your comment',
        type: 'like',
        contentId: NOTEBOOK_POST,
        data: { contentKind: 'comment', postId: NOTEBOOK_POST, quote: 'I would buy the soup version.' },
      },
    ],
    [
      '2d 7h',
      'frejalund',
      {
        does: 'mentioned you in a comment',
        type: 'mention',
        contentId: ALBUM,
        data: { contentKind: 'album', contentId: ALBUM, detail: 'Nattens sejlplan' },
      },
    ],
    ['16d', 'linneaberg', CONTRIBUTED],
    ['24d', 'aisharahman', CONTRIBUTED],
  ],
  marenskov: [
    ['40m', 'frejalund', FOLLOWED],
    ['5h', 'kystlinjekaffe', FOLLOWED],
    ['8d', 'koboltkor', FOLLOWED],
    [
      '3d 1h',
      'frejalund',
      {
        does: 'subscribed to your profile',
        type: 'subscribe',
        data: { artistId: profileId('marenskov') },
        isOnce: true,
      },
    ],
    [
      '15d',
      'noah.lindgreen',
      {
        does: 'takes part in your competition Draw the ferry',
        type: 'competition',
        contentId: FERRY,
        data: { competitionId: FERRY, competitionTitle: 'Draw the ferry', competitionAction: 'entered' },
      },
    ],
  ],
};

/** Brandon and Maren Skov have heard of all kinds of things. */
export function seedNotifications(documents: DocumentStore, database: Database) {
  // Times are compared as ISO strings in UTC, all of the same length, so alphabetical order is
  // order in time.
  const unreadSince = momentAgo(UNREAD);
  const oldest = momentAgo(KEPT);
  const sources = { database, documents };

  // The keys of DOINGS decide who is told anything at all. A username with an empty list would
  // still get news of artists, comments and pitches, and both announcements.
  for (const [username, doings] of Object.entries(DOINGS)) {
    const toId = profileId(username);
    const momentOf = (at: string) => ({ at: new Date(at), isRead: at < unreadSince });
    // The common gate for news: it drops what is meant for somebody else and what is older than
    // five weeks. What passes counts as read if it is older than 30 hours, so something from 2
    // days ago is read and something from 9 hours ago isn't.
    const tell = (at: string, addressee: string, news: News) => {
      if (addressee === toId && at > oldest) notify(sources, toId, news, momentOf(at));
    };
    tellOfFollowed(database, toId, tell);
    tellOfComments(database, tell);
    // Gets momentOf instead of tell, so the five-week limit doesn't apply to pitches.
    tellOfPitches(sources, toId, momentOf);
    for (const [age, name, doing] of doings) {
      const by = database.profiles.get(profileId(name));
      if (by) tell(momentAgo(age), toId, { ...doing, by });
    }
    announce(sources, username);
  }
  // Outside the loop, because the choir is told once and not once for each username.
  tellChoir(sources);
}

type Tell = (at: string, toProfileId: string, news: News) => void;

/**
 * Goes through all content of each kind and tells of what comes from a followed artist, dated by
 * when it was created.
 */
function tellOfFollowed(database: Database, followerId: string, tell: Tell) {
  const { posts, songs, albums, videos, events, competitions } = database;
  // As constants, the kinds keep their literal types, which newsOfContent is given along with a
  // row of the matching table.
  const tables = [
    ['post', posts],
    ['song', songs],
    ['album', albums],
    ['video', videos],
    ['event', events],
    ['competition', competitions],
  ] as const;
  const followed = database.follows.filter((row) => row.followerId === followerId).map((row) => row.artistId);
  for (const [kind, table] of tables) {
    for (const content of table) {
      const artist = followed.includes(content.profileId) && database.profiles.get(content.profileId);
      if (artist) tell(content.createdAt, followerId, newsOfContent(kind, content, artist));
    }
  }
}

/**
 * Looks at everybody's comments, since newsOfComment decides who hears of one, and leaves it to
 * tell to pick those for the person at hand. Old comments are dropped first to spare the work.
 */
function tellOfComments(database: Database, tell: Tell) {
  const oldest = momentAgo(KEPT);
  for (const comment of database.comments.filter(({ createdAt }) => createdAt > oldest)) {
    const author = database.profiles.get(comment.profileId);
    if (author) tell(comment.createdAt, ...newsOfComment(database, comment, author));
  }
}

function tellOfPitches(sources: Sources, artistId: string, momentOf: (at: string) => Moment) {
  const { pitches, pitchApplications } = sources.database;
  for (const application of pitchApplications.filter(({ profileId }) => profileId === artistId)) {
    const { pitchId, status, updatedAt } = application;
    const pitch = pitches.get(pitchId);
    // Other statuses bring no news. The time is that of the application's last change, not of when
    // it was sent.
    if (pitch && (status === 'shortlisted' || status === 'invited')) {
      notifyOfApplication(sources, status, pitch, application, momentOf(updatedAt));
    }
  }
}

/** What nobody has done: a notice of Tolvenrik's own, and a vote that is over. */
function announce({ database, documents }: Sources, username: string) {
  const userId = database.profiles.get(profileId(username))?.userId;
  // The id is made from the name and the username, so each person has a document of their own for
  // each announcement. Both begin unread, whatever their age.
  const write = (name: string, age: Age, fields: object) => {
    const createdAt = new Date(momentAgo(age));
    documents.set(`notifications/${seedId(`${name} to ${username}`)}`, {
      userId,
      isActive: true,
      isRead: false,
      createdAt,
      updatedAt: createdAt,
      ...fields,
    });
  };
  write('notice', '20h', {
    type: 'system',
    contentType: 'SYSTEM',
    title: 'Tolvenrik',
    message: 'We move to a faster home on Sunday at 04:00. The app rests for ten minutes.',
  });
  write('vote', '4h', {
    type: 'vote',
    contentType: 'VOTE',
    contentId: FERRY,
    title: 'Draw the ferry',
    message: 'The winner is chosen. 14 people took part.',
    data: {
      type: 'vote_results',
      voteId: seedId('vote ferry'),
      voteTitle: 'Draw the ferry',
      competitionId: FERRY,
    },
  });
}

/**
 * Likes of one song, four hours apart: the first 1 hour ago, the second 5, the last 2397 hours or
 * almost 100 days ago. They go straight to notify, so the five-week limit doesn't cut them short.
 */
function tellChoir(sources: Sources) {
  const { database } = sources;
  const song = seedId('koboltkor song Havblik 0');
  const fans = database.profiles.filter(({ userId }) => database.users.get(userId)?.role === 'fan');
  for (let index = 0; index < UNREAD_OF_CHOIR; index += 1) {
    // Starts over when the fans run out, so the same fan likes the song many times, which is why
    // isOnce is switched off below. Without any fans there is nobody to pick, and the loop adds
    // nothing.
    const by = fans[index % fans.length];
    if (!by) continue;
    const [to, news] = newsOfLike(database, { contentId: song, type: 'SONG' }, by);
    notify(sources, to, { ...news, isOnce: false }, { at: new Date(momentAgo(`${index * 4 + 1}h`)) });
  }
}
