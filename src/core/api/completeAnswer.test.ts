/*
 * Checks that `completeAnswer` fills nulls by the schema's types at every depth, leaves them where
 * the schema allows them, and throws where a required record is null.
 */
import { completeAnswer } from './completeAnswer';

// In the deeper case the null item is dropped from `items`, while `success` may be null and stays
// so.
test.each([
  [
    'texts, lists and numbers of a record',
    { getProfile: { id: '1', fullName: null, genres: null, bio: null } },
    { getProfile: { id: '1', fullName: '', genres: [], bio: null } },
  ],
  [
    'what lies deeper, in items of several types too',
    { getFeed: { success: null, data: { items: [{ title: null, isExclusive: null }, null] } } },
    { getFeed: { success: null, data: { items: [{ title: '', isExclusive: false }] } } },
  ],
  ['what nobody knows', { contentLikers: null }, { contentLikers: null }],
  ['a whole list', { getOpenPitches: null }, { getOpenPitches: [] }],
  ['a record that may be missing', { getPitchById: null }, { getPitchById: null }],
  ['a plain value', { savePushToken: null }, { savePushToken: false }],
])('%s', (_, answer, completed) => expect(completeAnswer(answer)).toEqual(completed));

test('a record that must be there can’t be made up', () => {
  expect(() => completeAnswer({ createSong: null })).toThrow('Unable to complete the request.');
});
