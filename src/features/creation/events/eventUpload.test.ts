import { refreshQueries } from '#/core/query/refreshQueries';
import { request, settle } from '#/core/testing/queries';
import { loadEventForm } from './eventUpload';

jest.mock('#/core/api/graphql');

test('an edit begins with what the server has, also when another upload ends meanwhile', async () => {
  const event = { id: 'e', profileId: 'maren', date: '2027-01-15T23:30:00-05:00', ticketPurchaseLinks: [] };
  const answerWith = (title: string) =>
    request.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 20));
      return { getEventById: { ...event, title }, getEventsByProfileId: [] };
    });
  answerWith('Old');
  await loadEventForm('e', 'maren');
  answerWith('New');
  const form = loadEventForm('e', 'maren');
  await settle(() => void refreshQueries());
  // The day is that of the text, wherever the phone is.
  expect(await form).toMatchObject({ title: 'New', date: '2027-01-15' });
});
