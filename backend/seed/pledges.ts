/*
 * Seeds pledges together with the contributions made to them. Each entry carries its contributions
 * as a map from username to amount; seedPledges adds the pledge first and then one record per
 * name, tied to it by the pledge's id. Ages become moments counted back from now, while the end
 * dates are ready-made moments.
 */
import type { Database } from '../database';
import { profileId } from './accounts';
import { type Age, momentAgo, momentAhead } from './moments';
import { seedId } from './seedId';

interface SeededPledge {
  by: string;
  title: string;
  description: string;
  /**
   * In the same unit as the contributions, so that the two can be compared.
   */
  targetAmount: number;
  age: Age;
  endDate: string;
  location: string | null;
  /**
   * Null is allowed here and for the cover, and is stored as null instead of being turned into an
   * id or a path.
   */
  artist: string | null;
  cover: string | null;
  /** In kroner, first come first. */
  contributions: Record<string, number>;
}

/**
 * Three different stages: the first has 1850.75 of 12,000 and weeks left, the second has passed
 * its 900 with 1151 and ends within hours, and the third ended two weeks ago with 600 of 5000.
 */
const PLEDGES: SeededPledge[] = [
  {
    by: 'frejalund',
    title: 'Tidevand Trio on the beach at dawn',
    description:
      'Three people, one piano on a trailer and the sun coming up over Aarhus Bay. I bring coffee for everybody who gets up for it.',
    targetAmount: 12_000,
    age: '9d',
    endDate: momentAhead('17d 6h'),
    location: 'Den Permanente, Aarhus',
    artist: 'tidevandtrio',
    cover: 'stills/pier-session',
    contributions: {
      'magnus.vester': 300,
      oskar_n: 100,
      'louis.martin': 50,
      'elin.sandström': 100,
      'noah.lindgreen': 225.5,
      'fatima.yilmaz': 300,
      'alma.krogh': 50,
      'mille.brandt': 200,
      aisharahman: 150,
      'jonas.kragh': 75.25,
      'clara.vinding': 100,
      linneaberg: 200,
    },
  },
  {
    by: 'mikkel.holm',
    title: 'Stormelg in the old slaughterhouse',
    description: 'The walls are a metre thick. Nobody will complain, and nobody will hear us if they do.',
    targetAmount: 900,
    age: '20d',
    endDate: momentAhead('3h 20m'),
    location: 'Odense',
    artist: 'stormelg',
    cover: null,
    contributions: {
      'mikkel.holm': 1,
      'otto.kjeldsen': 300,
      'gustav.hede': 300,
      'rosa.munk': 300,
      oskar_n: 250,
    },
  },
  {
    by: 'brandon',
    title: 'Kobolt Kor in a swimming pool',
    description: 'Nineteen voices, no water. The echo lasts for six seconds, I have tried it.',
    targetAmount: 5000,
    age: '10w',
    endDate: momentAgo('2w'),
    location: 'Øbro-Hallen, Copenhagen',
    artist: 'koboltkor',
    cover: 'photos/choir',
    contributions: { aisharahman: 300, linneaberg: 100, 'signe.aagaard': 200 },
  },
];

export function seedPledges(database: Database) {
  for (const { by, age, artist, cover, contributions, ...pledge } of PLEDGES) {
    const id = seedId(`pledge ${pledge.title}`);
    database.pledges.add({
      ...pledge,
      id,
      profileId: profileId(by),
      artistProfileId: artist && profileId(artist),
      cover: cover && `uploads/images/${cover}.jpg`,
      createdAt: momentAgo(age),
      updatedAt: momentAgo(age),
    });
    // Entries come in the order they were written, as long as no username is a plain whole number,
    // which JavaScript would move to the front. A name can occur once per pledge, so somebody who
    // gives more needs a larger amount, not a second line.
    for (const [name, amount] of Object.entries(contributions)) {
      database.pledgeContributions.add({
        id: seedId(`contribution ${name} ${id}`),
        pledgeId: id,
        profileId: profileId(name),
        amount,
      });
    }
  }
}
