// The app as a phone starts it: its routes with the phone's modules, which no browser test loads.
import { act, fireEvent } from '@testing-library/react-native';
import { renderRouter, screen } from 'expo-router/testing-library';
import { signIn } from '#/core/testing/session';

jest.mock('firebase/firestore', () => ({}));
jest.mock('#/core/documents/documentStore', () => ({
  getDocumentStore: () => null,
  useDocumentStore: () => null,
}));
jest.mock('#/platform/phoneSound', () => ({ onHeadphonesGone: () => () => {} }));

/** Until nothing changes any more: what comes next often waits for what was drawn. */
async function settle() {
  for (let step = 0; step < 10; step += 1) await act(() => jest.advanceTimersByTimeAsync(500));
}

async function start() {
  renderRouter('./src/routes');
  await settle();
}

beforeEach(() => {
  globalThis.__TOLVENRIK_SETTINGS__ = { API_URL: 'https://api.test' };
  globalThis.fetch = async () => new Response('{"data":null}');
  // Without a key there is no analytics, and without a server no data: both are said, and neither stops the app.
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'error');
});

afterEach(() => expect(console.error).not.toHaveBeenCalled());

test('a new fan finds the sign-up', async () => {
  await start();
  fireEvent.press(screen.getByRole('button', { name: 'Fan' }));
  await settle();
  expect(screen.getByPlaceholderText('nora@example.com')).toBeTruthy();
});

test('whoever is signed in finds the feed', async () => {
  signIn();
  await start();
  expect(screen.getByRole('heading', { name: 'Feed' })).toBeTruthy();
  expect(screen.getByRole('tab', { name: 'Feed, selected' })).toBeTruthy();
});
