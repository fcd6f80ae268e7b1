import { mapPitchApplicationSummaryToBrandApplication } from '../applications/mappers';
import { filterMarketplacePitches } from './filterPitches';
import {
  formatPitchPrice,
  mapBrandPitchDetailToMarketplacePitch,
  mapPitchSummaryToMarketplacePitch,
  mapSavedPitchToMarketplacePitch,
  mapServerPitchToMarketplacePitch,
} from './mappers';
import type { OpenPitch, PitchDetail } from './records';

const pitch: OpenPitch = {
  id: 'p1',
  brandName: 'Kystlinje Kaffe',
  title: 'Songs for slow mornings',
  honorariumAmount: 1500.5,
  honorariumCurrency: 'dkk',
  endAt: '2027-01-15T23:00:00.000Z',
  category: 'Music',
  coverImage: null,
  isBookmarked: false,
  knownAt: 0,
};

test.each([
  [1500.5, 'dkk', '1500.5 dkk'],
  [250, null, '250'],
  [0, 'dkk', 'Unpaid'],
  [null, null, 'Unpaid'],
  [undefined, 'dkk', 'Unpaid'],
])('%j %j pays: %s', (amount, currency, price) => {
  expect(formatPitchPrice(amount, currency)).toBe(price);
});

test.each([
  ['MUSIC', 'Music', 'Music'],
  ['Fundraising', 'Other', 'Other'],
  [null, 'Other', 'General'],
])(
  'the category %j is looked for under %s and tagged %s; its brand sees it as written',
  (written, category, tag) => {
    const row = { ...pitch, category: written };
    expect(mapServerPitchToMarketplacePitch(row)).toMatchObject({ category, tag });
    expect(mapPitchSummaryToMarketplacePitch(row).tag).toBe(written ?? 'General');
  },
);

test('a saved pitch says nothing of a fee and a category that it has not', () => {
  const bare = mapSavedPitchToMarketplacePitch({ ...pitch, honorariumAmount: 0, category: null });
  expect([bare.honorarium, bare.tag]).toEqual([undefined, '']);
  expect(mapSavedPitchToMarketplacePitch(pitch)).toEqual(mapPitchSummaryToMarketplacePitch(pitch));
});

test('a brand without a name goes by its username', () => {
  const detail = { brandFullName: ' ', brandUsername: 'kystlinje', pitchTitle: 'Songs' } as PitchDetail;
  expect(mapBrandPitchDetailToMarketplacePitch(detail, 'p1')).toMatchObject({
    id: 'p1',
    brand: 'kystlinje',
    applicationCount: 0,
  });
});

test('rows without an id are told apart', () => {
  const row = {
    id: null,
    artistName: 'A',
    artistProfileImage: null,
    pitchName: 'P',
    submittedAt: null,
    status: 'submitted',
  };
  expect(mapPitchApplicationSummaryToBrandApplication(row, 3)).toMatchObject({
    id: 'P-A-3',
    appliedDate: '',
  });
});

test.each([
  ['  KYSTLINJE ', undefined, ['p1', 'p2']],
  ['slow', undefined, ['p1']],
  ['   ', 'Content', ['p2']],
  ['slow', 'Content', []],
] as const)('a search for %j in %j finds %j', (text, category, found) => {
  const pitches = [pitch, { ...pitch, id: 'p2', title: 'A film', category: 'Content' }];
  const shown = filterMarketplacePitches(pitches.map(mapServerPitchToMarketplacePitch), text, category);
  expect(shown.map(({ id }) => id)).toEqual(found);
});
