import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useSubmission } from '#/core/api/useSubmission';
import { clearSavedSession, endLapsedSession } from '#/core/session/sessionStore';
import { settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { getLocalFileSize } from './files/localFiles';
import { useKeptForm } from './useKeptForm';

jest.mock('./files/localFiles');

interface Written {
  text: string;
  photos?: { uri: string }[];
  cover?: { uri: string } | null;
  place?: string;
}

let changeState = (_state: AppStateStatus) => {};

beforeEach(() => {
  signIn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeState = listener;
    return { remove: () => {} };
  });
});

async function open(name: string | null = 'pledge') {
  const view = await renderHook(
    (shown: typeof name) => useKeptForm<Written>(shown, { text: '', place: 'Anywhere' }),
    { initialProps: name },
  );
  await settle(() => {});
  return {
    view,
    written: () => view.result.current[0],
    write: (written: Written) => settle(() => view.result.current[1](written)),
  };
}

test('what was written is there again after the app has ended behind something else', async () => {
  const form = await open();
  expect(form.written()).toBeNull();
  await form.write({ text: 'Fog' });
  changeState('background');
  changeState('active');
  await form.write({
    text: 'Fog and rain',
    photos: [{ uri: 'file:kept' }, { uri: 'file:lost' }],
    cover: { uri: 'file:lost' },
  });
  changeState('inactive');
  await form.view.unmount();

  jest.mocked(getLocalFileSize).mockImplementation(async (uri) => (uri === 'file:lost' ? undefined : 1));
  expect((await open('another pledge')).written()).toBeNull();
  const again = await open();
  expect(again.written()).toEqual({
    text: 'Fog and rain',
    photos: [{ uri: 'file:kept' }],
    cover: null,
    // An earlier version didn't ask for it.
    place: 'Anywhere',
  });
  await again.view.unmount();
  expect((await open()).written()).toBeNull();
});

test('a form that is done with while the app is away is not offered again', async () => {
  const form = await open();
  await form.write({ text: 'Sent' });
  changeState('background');
  await form.view.rerender(null);
  await form.view.unmount();
  expect((await open()).written()).toBeNull();
});

test('who looks into the same form on another screen, and leaves it there, loses nothing', async () => {
  const below = await open();
  await below.write({ text: 'Fog' });
  changeState('background');
  changeState('active');
  const above = await open();
  await settle(() => above.view.unmount());
  expect(below.written()).toMatchObject({ text: 'Fog' });
  await below.view.unmount();
});

test('half a form waits for its person when the session runs out, and goes when they sign out', async () => {
  const writeAndLeave = async (end: () => unknown) => {
    const form = await open();
    await form.write({ text: 'Fog' });
    await settle(() => void end());
    await form.view.unmount();
  };
  const found = async () => {
    const { view, written } = await open();
    const text = written()?.text;
    await view.unmount();
    return text;
  };
  await writeAndLeave(endLapsedSession);
  signIn();
  expect(await found()).toBe('Fog');
  await writeAndLeave(clearSavedSession);
  signIn();
  expect(await found()).toBeUndefined();
  await writeAndLeave(endLapsedSession);
  signIn({ id: 'juno' });
  expect(await found()).toBeUndefined();
});

test('who leaves while it is sent finds the words until they have arrived', async () => {
  let answer = (_error?: Error) => {};
  const leaveWhileSending = async () => {
    const form = await open();
    await form.write({ text: 'Fog' });
    const sending = await renderHook(() => useSubmission({ about: 'pledge' }), { wrapper });
    const [, , forget] = form.view.result.current;
    await settle(() => {
      const request = new Promise<void>((resolve, reject) => {
        answer = (error) => (error ? reject(error) : resolve());
      });
      void sending.result.current.submit(() => request.then(forget));
    });
    await form.view.unmount();
    return open();
  };
  const arrived = await leaveWhileSending();
  expect(arrived.written()).toMatchObject({ text: 'Fog' });
  await settle(() => answer());
  expect(arrived.written()).toBeNull();
  await arrived.view.unmount();

  const refused = await leaveWhileSending();
  await settle(() => answer(new Error('Too long')));
  expect(refused.written()).toMatchObject({ text: 'Fog' });
  await refused.view.unmount();
  expect((await open()).written()).toBeNull();
});
