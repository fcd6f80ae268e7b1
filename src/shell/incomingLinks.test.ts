import { openAuthSessionAsync } from 'expo-web-browser';
import { openBrowserSession } from '#/platform/browserSession';
import { redirectSystemPath } from './incomingLinks';

jest.mock('expo-web-browser');
const open = jest.mocked(openAuthSessionAsync);

const RETURN = 'rudurivudivi://feed';
const link = `${RETURN}?paid=1`;

test('while a page is open, its return address leaves the screen alone', async () => {
  const heard: (string | null)[] = [];
  open.mockImplementation(async () => {
    heard.push(redirectSystemPath({ path: link }), redirectSystemPath({ path: 'rudurivudivi://search' }));
    return { type: 'success', url: link };
  });
  expect(await openBrowserSession('https://pay.test', RETURN)).toEqual({ type: 'success', url: link });
  expect(heard).toEqual([null, 'rudurivudivi://search']);
  expect(redirectSystemPath({ path: link })).toBe(link);
});

test('whoever comes back by themselves has closed it; a page that fails to open is a failure', async () => {
  open.mockResolvedValueOnce({ type: 'dismiss' } as Awaited<ReturnType<typeof open>>);
  expect(await openBrowserSession('https://pay.test', RETURN)).toEqual({ type: 'closed' });
  open.mockRejectedValueOnce(new Error('No browser'));
  await expect(openBrowserSession('https://pay.test', RETURN)).rejects.toThrow('No browser');
  expect(redirectSystemPath({ path: link })).toBe(link);
});
