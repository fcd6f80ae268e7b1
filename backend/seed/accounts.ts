/*
 * Fills the database with made-up users, their profiles and who follows whom, from tables written
 * out by hand. The main table goes from role to address to username, and `seedAccounts` walks it
 * in that order, because a profile needs the id of its user. Ids are derived from addresses and
 * usernames instead of being looked up, so the follows here and other seeds can point to a profile
 * by its username alone.
 */
import type { Role } from '../accounts/records';
import type { Database } from '../database';
import { createProfile } from '../profiles/ownership';
import type { MessageBundle, Profile } from '../profiles/records';
import { type GenreName, genreId } from './genres';
import { seedId } from './seedId';

/**
 * A profile as it is written in the table: the username is the key above it, and place and genres
 * are given by name, to be turned into coordinates and genre ids on the way in. Whatever else is
 * set overrides the defaults.
 */
interface SeededProfile extends Partial<Omit<Profile, 'place' | 'genreIds' | 'username'>> {
  genres?: GenreName[];
  place?: keyof typeof PLACES;
}

/**
 * Latitude first, then longitude. The keys are also the only place names that the table accepts,
 * so a new town has to be added here before a profile can use it.
 */
const PLACES = {
  Aalborg: [57.0488, 9.9217],
  Aarhus: [56.1629, 10.2039],
  Copenhagen: [55.6761, 12.5683],
  Malmö: [55.605, 13.0038],
  Odense: [55.4038, 10.4024],
  Paris: [48.8566, 2.3522],
  Svendborg: [55.0598, 10.6068],
} as const;

/** Everybody in the seed by address, and under each address its profiles by username. */
const PEOPLE: Record<Role, Record<string, Record<string, SeededProfile>>> = {
  fan: {
    'brandon@fan.test': {
      brandon: {
        fullName: 'Brandon Kjær',
        bio: 'Front row, left of the stage.',
        place: 'Copenhagen',
        genres: ['Indie', 'Electronic', 'Folk'],
      },
    },
    'freja@fan.test': {
      frejalund: { fullName: 'Freja Lund', place: 'Aarhus', genres: ['Folk', 'Jazz', 'Singer-songwriter'] },
    },
    'mikkel@fan.test': {
      'mikkel.holm': { fullName: 'Mikkel Holm', place: 'Odense', genres: ['Metal', 'Punk', 'Rock'] },
    },
    'aisha@fan.test': {
      aisharahman: { fullName: 'Aisha Rahman', place: 'Copenhagen', genres: ['R&B', 'Soul', 'Hip-hop'] },
    },
    'oskar@fan.test': { oskar_n: { fullName: 'Oskar Nyholm', place: 'Svendborg' } },
    'linnea@fan.test': {
      linneaberg: { fullName: 'Linnea Berg', place: 'Malmö', genres: ['Techno', 'House', 'Ambient'] },
    },
  },

  artist: {
    'maren@artist.test': {
      marenskov: {
        fullName: 'Maren Skov',
        subscriptionPrice: 59,
        bio: 'Songs written on night ferries. New album this winter.',
        messageBundles: bundlesOf('marenskov', [
          ['A few words', 5, 25],
          ['A conversation', 20, 149],
        ]),
        link: 'marenskov.example',
        place: 'Aarhus',
        genres: ['Folk', 'Indie', 'Singer-songwriter'],
      },
    },
    // Two artists with one name: whatever belongs to somebody must go by id.
    'juno@artist.test': {
      junobrask: {
        fullName: 'Juno Brask',
        subscriptionPrice: 49,
        bio: 'Modular synths, cold water, warm bass.',
        messageBundles: bundlesOf('junobrask', [
          ['One patch cable', 3, 45],
          ['A whole rack', 15, 199],
        ]),
        place: 'Copenhagen',
        genres: ['Electronic', 'Techno', 'Ambient'],
      },
    },
    'juno.malmo@artist.test': {
      'juno.brask.jazz': {
        fullName: 'Juno Brask',
        subscriptionPrice: 49,
        bio: 'Voice and double bass. Not the one with the synths.',
        place: 'Malmö',
        genres: ['Jazz', 'Soul'],
      },
    },
    // Three artists under one address; the last has yet to set up the profile.
    'rasmus@artist.test': {
      rasmuselgaard: {
        fullName: 'Rasmus Elgaard',
        subscriptionPrice: 39,
        bio: 'One guitar, too many stories.',
        place: 'Odense',
        genres: ['Singer-songwriter', 'Country'],
      },
      stormelg: {
        fullName: 'Stormelg',
        subscriptionPrice: 29,
        bio: 'Loud. Bring earplugs, bring friends.',
        place: 'Odense',
        genres: ['Metal', 'Rock'],
      },
      lilleelg: { fullName: 'Lille Elg', subscriptionPrice: 19, place: 'Odense' },
    },
    // Has stopped at the price: nobody can subscribe.
    'kor@artist.test': {
      koboltkor: {
        fullName: 'Kobolt Kor',
        bio: 'Nineteen voices and a loop station.',
        place: 'Svendborg',
        genres: ['Choir', 'Pop'],
      },
    },
    'amara@artist.test': {
      amaradelorme: {
        fullName: 'Amara Delorme',
        subscriptionPrice: 65,
        bio: 'Soul from the tenth floor, windows open.',
        link: 'https://amaradelorme.example',
        place: 'Paris',
        genres: ['Soul', 'R&B', 'Afrobeats'],
      },
    },
    'tidevand@artist.test': {
      tidevandtrio: {
        fullName: 'Tidevand Trio',
        subscriptionPrice: 45,
        bio: 'Piano, drums and whatever washed ashore.',
        place: 'Aalborg',
        genres: ['Jazz', 'Ambient'],
      },
    },
    'sonja@artist.test': {
      sonjatvede: {
        fullName: 'Sonja Tvede',
        place: 'Aalborg',
        isApproved: false,
        application: {
          phoneNumber: '+4520304050',
          links: ['tvede.example/Demos', 'music.example/SonjaTvede'],
          sentAt: '2026-12-18T09:30:00.000Z',
        },
      },
    },
    // Stopped before the phone number.
    'emil@artist.test': { emilrask: { fullName: 'Emil Rask', place: 'Copenhagen', isApproved: false } },
  },

  brand: {
    'kystlinje@brand.test': {
      kystlinjekaffe: {
        fullName: 'Kystlinje Kaffe',
        bio: 'Coffee roasted by the sea. We like mornings after concerts.',
        link: 'kystlinje.example',
        place: 'Svendborg',
        genres: ['Indie', 'Folk', 'Jazz'],
      },
    },
    'lydhavn@brand.test': { lydhavn: {} },
  },
};

/** Name, number of messages and price in kroner. */
function bundlesOf(artist: string, bundles: [string, number, number][]): MessageBundle[] {
  // The id is made from the artist and the number of messages, not the name. A bundle can be
  // renamed without getting another id, but one artist can't have two bundles of the same size.
  return bundles.map(([name, messageCount, price]) => ({
    id: seedId(`bundle ${artist} ${messageCount}`),
    name,
    messageCount,
    price,
    isActive: true,
    isRetired: false,
  }));
}

/**
 * Usernames whose picture stays null. Everybody else gets a key built from the username, so a new
 * profile needs either an image file of that name or an entry here.
 */
const WITHOUT_PICTURE = ['oskar_n', 'lilleelg', 'sonjatvede', 'emilrask', 'lydhavn'];

/**
 * From follower to followed, both by username. Nothing checks the names: a misspelt one still
 * gives an id, but one that belongs to no profile.
 */
const FOLLOWS: Record<string, string[]> = {
  brandon: ['marenskov', 'junobrask', 'juno.brask.jazz', 'koboltkor', 'rasmuselgaard', 'tidevandtrio'],
  frejalund: ['marenskov', 'juno.brask.jazz', 'tidevandtrio', 'rasmuselgaard'],
  'mikkel.holm': ['stormelg', 'rasmuselgaard'],
  aisharahman: ['amaradelorme', 'juno.brask.jazz', 'koboltkor', 'marenskov'],
  linneaberg: ['junobrask', 'tidevandtrio', 'marenskov'],
  marenskov: ['koboltkor', 'tidevandtrio'],
  koboltkor: ['marenskov'],
  kystlinjekaffe: ['marenskov', 'juno.brask.jazz'],
};

/**
 * Computes the id without asking the database, so it also answers for a username that has no
 * profile. Callers that need the record must still look it up.
 */
export function profileId(username: string): string {
  return seedId(`profile ${username}`);
}

/**
 * Users go in before their profiles, and the follows after both. With this table `marenskov` ends
 * up with six followers and follows two others.
 */
export function seedAccounts(database: Database) {
  for (const [role, accounts] of Object.entries(PEOPLE)) {
    for (const [email, profiles] of Object.entries(accounts)) {
      // `Object.entries` widens the keys to plain strings, hence the cast. The type of `PEOPLE`
      // already holds them to the known roles.
      const user = database.users.add({ id: seedId(`user ${email}`), email, role: role as Role });
      // Place, genres and username are taken out because they are stored in another form or under
      // another name. `known` keeps only fields that can go into the profile unchanged.
      for (const [username, { place, genres = [], ...known }] of Object.entries(profiles)) {
        // The zeros only give the destructuring something to work on. Without a place they are
        // never stored, since the whole place becomes null below.
        const [latitude, longitude] = place ? PLACES[place] : [0, 0];
        // The order of the fields matters. Approval, date and picture stand before `known`, so a
        // profile can override them: `sonjatvede` stays unapproved because its own false comes
        // later. Id, username, place and genres stand after it and win. Approval has to be set
        // here at all because `createProfile` starts artists off as not approved.
        createProfile(database, user, {
          isApproved: true,
          createdAt: '2026-03-01T12:00:00.000Z',
          picture: WITHOUT_PICTURE.includes(username) ? null : `uploads/images/profiles/${username}.jpg`,
          ...known,
          id: profileId(username),
          username,
          place: place ? { name: place, coordinates: { latitude, longitude } } : null,
          genreIds: genres.map(genreId),
        });
      }
    }
  }
  // The id is made from both usernames, so naming an artist twice in one list would produce the
  // same follow id twice.
  for (const [follower, artists] of Object.entries(FOLLOWS)) {
    for (const artist of artists) {
      database.follows.add({
        id: seedId(`follow ${follower} ${artist}`),
        followerId: profileId(follower),
        artistId: profileId(artist),
        since: '2026-06-01T12:00:00.000Z',
      });
    }
  }
}
