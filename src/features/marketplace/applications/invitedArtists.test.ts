/*
 * Checks that `getInvitedArtists` reads on to the last page, keeps only invited or confirmed
 * applicants and survives a failed details request.
 */
import { request } from '#/core/testing/queries';
import { getInvitedArtists } from './invitedArtists';

jest.mock('#/core/api/graphql');

const row = (index: number, status: string) => ({ id: `${index}`, artistName: `Artist ${index}`, status });

test('all pages are looked through, and an artist without details is still one', async () => {
  const rows = Array.from({ length: 60 }, (_, index) => row(index, 'submitted'));
  // The capital letter checks that statuses are compared and returned in lower case.
  rows[3] = row(3, 'Confirmed');
  // The very last row, found only if paging goes to the end.
  rows[59] = row(59, 'invited');
  // One mock answers both queries, told apart by `applicationId`.
  request.mockImplementation(async (_, { cursor, limit, applicationId }) => {
    if (applicationId === '3') throw new Error('Not now.');
    if (applicationId) {
      const details = {
        ...row(59, 'INVITED'),
        artistProfileId: 'maren',
        isVerified: true,
        submittedAt: 'then',
      };
      return { getPitchApplicationDetails: details };
    }
    // The cursor is the id of the last row received: "49" continues at row 50.
    const start = cursor ? Number(cursor) + 1 : 0;
    return { getPitchApplications: rows.slice(start, start + Number(limit)) };
  });
  jest.spyOn(console, 'warn').mockImplementation();

  expect(await getInvitedArtists('pitch')).toEqual([
    { id: '3', artistName: 'Artist 3', status: 'confirmed', isVerified: false },
    expect.objectContaining({ id: '59', status: 'invited', artistProfileId: 'maren', updatedAt: 'then' }),
  ]);
});
