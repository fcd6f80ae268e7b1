/*
 * Checks how the view merges a preview with loaded detail, when the deadline passes, and how text
 * is split into paragraphs. The clock is faked for each test, because expiry depends on the
 * current time.
 */
import type { CompetitionDetail } from '../records';
import { competitionView, parseParagraphs } from './competitionView';

const detail: CompetitionDetail = {
  id: 'c',
  userId: 'u',
  profileId: 'p',
  title: 'Loaded',
  shortInfo: 'Short',
  description: null,
  startDate: '2026-01-01',
  endDate: '2026-06-10',
  isExclusive: false,
  entryMethods: ['PHOTO'],
  imageUrl: null,
  videoUrl: null,
  audioUrl: null,
  entries: [],
};
const preview = { id: 'c', title: 'Known', description: 'Text', image: 7, avatars: [1, 2], entryCount: 9 };

// Months count from 0, so 5 is June: the clock starts at 23:00 on the closing day itself.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 10, 23) }));
afterEach(() => jest.useRealTimers());

test('what was known stands until more has loaded, and where the server says nothing', () => {
  expect(competitionView(preview, undefined)).toMatchObject({
    title: 'Known',
    entryCount: 9,
    isExpired: false,
  });
  expect(competitionView(preview, detail)).toMatchObject({
    title: 'Loaded',
    paragraphs: ['Text'],
    deadline: 'June 10, 2026',
    isExpired: false,
    image: 7,
    avatars: [1, 2],
    entryCount: 9,
  });
  // One hour later, at midnight, the closing day is over.
  jest.setSystemTime(new Date(2026, 5, 11));
  expect(competitionView(preview, detail).isExpired).toBe(true);
});

test('five faces stand for all who take part', () => {
  // Each null avatar becomes the preview's image, 7, and the seven are cut to five while the count
  // stays 7.
  const entries = Array.from({ length: 7 }, (_, index) => ({ id: `${index}`, profileId: 'p', avatar: null }));
  const { avatars, entryCount } = competitionView(preview, { ...detail, entries });
  expect([avatars, entryCount]).toEqual([[7, 7, 7, 7, 7], 7]);
});

test('paragraphs are the lines that say something', () => {
  expect(parseParagraphs('One\r\n\r\n  Two ')).toEqual(['One', 'Two']);
});
