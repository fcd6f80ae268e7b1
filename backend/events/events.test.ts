import {
  CREATE_EVENT_MUTATION,
  GET_EVENT_BY_ID_QUERY,
  GET_EVENTS_BY_PROFILE_ID_QUERY,
  GET_NEARBY_EVENTS_QUERY,
  UPDATE_EVENT_MUTATION,
} from '../../src/features/catalogue/events/documents';
import { profileId } from '../seed/accounts';
import { dayFromToday } from '../seed/moments';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

const maren = () => backend.signIn('maren@artist.test');

test.each([
  ['maren@artist.test', true],
  ['freja@fan.test', true],
  ['linnea@fan.test', false],
])('of an exclusive event, %s gets everything: %s', async (email, isWhole) => {
  const { ask } = await backend.signIn(email);
  const artistProfileId = profileId('marenskov');
  const { getEventsByProfileId } = (await ask(GET_EVENTS_BY_PROFILE_ID_QUERY, { artistProfileId })).data;
  const listed = getEventsByProfileId.find(({ isExclusive }) => isExclusive);
  const { getEventById } = (await ask(GET_EVENT_BY_ID_QUERY, { eventId: listed?.id ?? '' })).data;
  const { getNearbyEvents } = (await ask(GET_NEARBY_EVENTS_QUERY, { limit: 50 })).data;

  expect(getEventById).toMatchObject({ title: listed?.title, date: expect.any(String) });
  expect(listed?.address).toEqual(isWhole ? expect.any(String) : null);
  const { time, venueName, address, eventDetails, ticketPurchaseLinks } = getEventById ?? {};
  for (const detail of [time, venueName, address, eventDetails]) expect(Boolean(detail)).toBe(isWhole);
  expect(ticketPurchaseLinks).toHaveLength(isWhole ? 1 : 0);
  expect(getNearbyEvents.some(({ id }) => id === listed?.id)).toBe(isWhole);
});

test('near are the events to come, nearest first; one at 0/0 is nowhere, and so is who asks from there', async () => {
  const { ask, user } = await maren();
  const place = { time: '20:00', venueName: 'A', address: 'B', ticketPurchaseLinks: [] };
  const input = { profileId: user.profileId, ...place };
  await ask(CREATE_EVENT_MUTATION, { input: { ...input, title: 'Nowhere', date: dayFromToday(0) } });
  const past = { ...input, title: 'Over', date: dayFromToday(-1), latitude: 56.15, longitude: 10.2 };
  await ask(CREATE_EVENT_MUTATION, { input: past });
  const near = async (asked: object) => (await ask(GET_NEARBY_EVENTS_QUERY, asked)).data.getNearbyEvents;

  const aarhus = { latitude: 56.1572, longitude: 10.2107 };
  const around = await near({ ...aarhus, radiusKm: 60 });
  expect(around.map(({ title }) => title)).toEqual([
    'Nattens sejlplan: release concert',
    'Fyrtårn: en aften for de få',
  ]);
  expect(around[1]?.distanceKm).toBeGreaterThan(20);
  const anywhere = await near({ latitude: 0, longitude: 0, limit: 2 });
  expect(anywhere.map(({ title }) => title)).toEqual(['Nowhere', 'Lavvande, the whole album']);
});

test('what an update leaves out stays; a day must be in the calendar', async () => {
  const { ask, user } = await maren();
  const own = { profileId: user.profileId };
  const place = { venueName: 'A', address: 'B', ticketPurchaseLinks: [] };
  const input = { ...own, ...place, title: 'Night', date: '2027-02-28', time: '20:30' };
  const wrongDay = { input: { ...input, date: '2027-02-30' } };
  expect((await ask(CREATE_EVENT_MUTATION, wrongDay)).error).toBe('Please enter a date.');
  const links = { ticketPurchaseLinks: ['billet.example'], isExclusive: true };
  const created = (await ask(CREATE_EVENT_MUTATION, { input: { ...input, ...links } })).data.createEvent.data;
  const eventId = created?.id ?? '';

  await ask(UPDATE_EVENT_MUTATION, { eventId, input: { ...own, title: 'Day', eventDetails: '' } });
  expect((await ask(GET_EVENT_BY_ID_QUERY, { eventId })).data.getEventById).toMatchObject({
    title: 'Day',
    time: '20:30',
    eventDetails: null,
    ticketPurchaseLinks: ['billet.example'],
  });
  const list = await ask(GET_EVENTS_BY_PROFILE_ID_QUERY, { artistProfileId: user.profileId });
  expect(list.data.getEventsByProfileId.find(({ id }) => id === eventId)?.isExclusive).toBe(true);
});
