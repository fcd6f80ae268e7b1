import { openAuthSessionAsync } from 'expo-web-browser';
import { settled, signIn } from '#/core/testing/session';
import { refreshPayments } from '#/features/payments/refreshPayments';
import { openBrowserSession } from '#/platform/browserSession';
import { redirectSystemPath } from './incomingLinks';

const mockDismissTo = jest.fn();
const mockPush = jest.fn();
jest.mock('expo-router', () => ({
  router: { dismissTo: (href: string) => mockDismissTo(href), push: (href: string) => mockPush(href) },
}));
jest.mock('expo-web-browser');
jest.mock('#/features/payments/refreshPayments', () => ({ refreshPayments: jest.fn() }));
const open = jest.mocked(openAuthSessionAsync);

const follow = (path: string) => redirectSystemPath({ path, initial: false });
const RETURN = 'rudurivudivi://settings/payment-methods';
const link = `${RETURN}?setup=success`;

test('the return address of a page leaves the screen alone, however late it comes, unless there is none', async () => {
  expect(follow(link)).toBe(link);
  open.mockImplementation(async () => {
    await settled();
    expect(follow(link)).toBeNull();
    expect(follow('rudurivudivi://search')).toBe('rudurivudivi://search');
    return { type: 'success', url: link };
  });
  expect(await openBrowserSession('https://pay.test', RETURN)).toEqual({ type: 'success', url: link });
  expect(refreshPayments).not.toHaveBeenCalled();
  expect(follow(link)).toBeNull();
  expect(refreshPayments).toHaveBeenCalledTimes(1);
  expect(await redirectSystemPath({ path: link, initial: true })).toBe(link);
});

test('whoever comes back by themselves has closed the page; one that fails to open is a failure', async () => {
  open.mockResolvedValueOnce({ type: 'dismiss' } as Awaited<ReturnType<typeof open>>);
  expect(await openBrowserSession('https://pay.test', RETURN)).toEqual({ type: 'closed' });
  open.mockRejectedValueOnce(new Error('No browser'));
  await expect(openBrowserSession('https://pay.test', RETURN)).rejects.toThrow('No browser');
});

test('a second press while a page opens waits for the same one', async () => {
  open.mockClear().mockResolvedValue({ type: 'success', url: link });
  const getPage = jest.fn(async () => 'https://pay.test');
  const ends = await Promise.all([openBrowserSession(getPage, RETURN), openBrowserSession(getPage, RETURN)]);
  expect(ends[0]).toBe(ends[1]);
  expect([getPage.mock.calls.length, open.mock.calls.length]).toEqual([1, 1]);
});

test('in the app, a link to the feed leads to the one that is there, and any other opens on top', () => {
  const feed = 'rudurivudivi://feed?activeTab=chats';
  expect(follow(feed)).toBe(feed);
  signIn();
  expect(follow(feed)).toBeNull();
  expect(mockDismissTo).toHaveBeenCalledWith('/feed?activeTab=chats');
  expect(follow('rudurivudivi://')).toBeNull();
  expect(mockPush).not.toHaveBeenCalled();
  expect(follow('rudurivudivi://artist-profile?profileId=1')).toBeNull();
  expect(mockPush).toHaveBeenCalledWith('/artist-profile?profileId=1');
  expect(redirectSystemPath({ path: feed, initial: true })).toBe(feed);
});
