import { clearPersonsData } from '#/core/session/personLeaves';
import { openDraft, sendDraft, withoutSent } from './commentDrafts';

it.each([
  ['Hello', ''],
  ['Hello, and more', ', and more'],
  ['Hello\nagain', 'again'],
  ['Hullo', 'Hullo'],
])('after "Hello" was sent, %j becomes %j', (typed, left) => {
  expect(withoutSent(typed, 'Hello')).toBe(left);
});

it('what has failed waits for its person when the session runs out, and goes when they sign out', async () => {
  const draft = openDraft('song');
  draft.setState({ text: 'Hello' });
  await expect(sendDraft('song', draft, () => Promise.reject(new Error('Unauthorized')))).rejects.toThrow();
  await clearPersonsData('anna', true);
  expect(openDraft('song')).toBe(draft);
  await clearPersonsData('anna');
  expect(openDraft('song')).not.toBe(draft);
});
