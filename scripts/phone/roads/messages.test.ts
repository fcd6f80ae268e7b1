/*
 * Writes, records and receives messages in one conversation, and interrupts that with a lost
 * connection, an ended app, a push or a sheet on top. The tests follow a message through three
 * places: the input field, the rows of the thread and the back end's requests. Where the app is
 * started again, they check both that nothing is lost and that nothing goes out or opens twice.
 * Faults of the network are set before the message is sent, and errors that this brings are
 * announced beforehand.
 */
import { profileId } from '../../../backend/seed/accounts';
import { countRequests } from '../../../e2e/backend';
import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';
/**
 * Sorting makes the id the same whichever of the two is named first: b and a give a_b, just as a
 * and b do.
 */
const CONVERSATION = [profileId('brandon'), profileId('marenskov')].sort().join('_');
const THREAD = `/direct-message?id=${CONVERSATION}`;

test('a message is sent with the keyboard open; Back puts that away first', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed?activeTab=chats' });
  await phone.press('Maren Skov');
  await phone.type(/message/i, 'See you at the pier');
  await phone.press('Send message');
  await phone.see('See you at the pier');

  await phone.back();
  // The first Back took the keyboard, so the conversation must still be in front. The second one
  // leads to the list.
  await phone.see('Message input');
  await phone.back();
  await phone.see('Messages');
});

test('what somebody wrote is copied', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.hold('Bring two cups.');
  await phone.press('Copy');
  await phone.see('Copied');
  expect(phone.handset.clipboard).toBe('Bring two cups.');
});

test('a voice message is recorded and sent', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.press('Voice message');
  await phone.press('Pause voice message');
  await phone.press('Send voice message');
  await phone.seeNo('Send voice message');
});

test('a video that the phone is still copying goes out with the text typed meanwhile', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  // The copy takes 2 seconds, during which the text is typed and sent. Both must still travel in
  // one request.
  phone.handset.copyingMs = 2000;
  phone.willChoose({ path: 'backend/media/files/media/videos/pier-session.mp4', type: 'video/mp4' });
  await phone.press('Attach image or video');
  await phone.type('Message...', 'Look at this!');
  await phone.press('Send message');
  const sent = async () => (await backend.requests()).find(({ operation }) => operation === 'SendDmMessage');
  // Pressing the button doesn't mean that the request has gone out, so the test waits for it
  // before it reads the input.
  await expect.poll(sent).toBeTruthy();
  expect((await sent())?.variables.input).toMatchObject({ text: 'Look at this!', media: { type: 'video' } });
});

test('a push that is pressed while the app is closed opens its conversation, and only once', async ({
  start,
}) => {
  const data = { type: 'chat', contentType: 'CHAT', conversationId: CONVERSATION };
  const tapped = { id: 'push', title: 'Maren Skov', message: 'Bring two cups.', data };
  // The push is handed over with the start, since the app isn't running yet when it is pressed.
  const phone = await start({ as: BRANDON, tapped });
  await phone.see('Bring two cups.');
  await phone.back();
  await phone.see('Discover');

  // This start has no push with it. The feed must come, not the conversation from the push that
  // was already used.
  phone.restart();
  await phone.see('Discover');
  await phone.rest();
  // Looks again after a rest, because a conversation that opened late would slip past the first
  // look.
  await phone.see('Discover');

  // The next one may take the place of the first in the system's list.
  phone.tapNotification({ ...tapped, sentAt: 1 });
  await phone.see('Bring two cups.');
});

test('a push that is pressed while the options lie over its conversation leads back to what was being written', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.type('Message...', 'Half a mess');
  await phone.press('Options');
  await phone.see('Shared media');
  phone.leave();
  const data = { type: 'chat', contentType: 'CHAT', conversationId: CONVERSATION };
  phone.tapNotification({ id: 'push', title: 'Maren Skov', message: 'The boat is late', data });
  phone.comeBack();
  await phone.seeNo('Shared media');
  // The conversation was already open under the options. Opening it anew could lose the
  // half-written text, so the field is read here.
  expect(phone.text()).toContain('Message input: Half a mess');
});

test('the channel that pushes name is there before anybody can push, also where nobody had to be asked', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, notifications: 'granted' });
  const steps = () =>
    phone.calls(/setNotificationChannelAsync|getDevicePushTokenAsync/).map(({ name }) => name.split('.')[1]);
  await expect.poll(steps).toContain('getDevicePushTokenAsync');
  // Waiting for the token first ensures that both steps could have happened. Then the channel has
  // to be the earliest of them.
  expect(steps()[0]).toBe('setNotificationChannelAsync');
});

test('what did not go out in a tunnel is there after a new start, and each goes out once', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  phone.expectFault(/Failed to send message/);
  await phone.press('Voice message');
  await phone.press('Pause voice message');
  // The recording is finished while there is still a connection. Just the sending, of the voice
  // message and then of the text, falls into the tunnel.
  phone.setOnline(false);
  await phone.press('Send voice message');
  await phone.type('Message...', 'Written in a tunnel');
  await phone.press('Send message');
  await expect.poll(() => phone.text()).toContain('Message input: Written in a tunnel');
  await phone.see('Not sent');
  phone.leave();

  phone.setOnline(true);
  phone.restart({ path: '/feed?activeTab=chats' });
  await phone.see(/^Not sent/);
  await phone.press('Maren Skov');
  // Once the other messages have come, all rows are new.
  await phone.see('Bring two cups.');
  await phone.see('Written in a tunnel');
  // Two messages wait, so one button is left after the first press and none after the second. The
  // text is split at the button's words: two of them make three pieces, and 3 - 1 is 2.
  for (const left of [1, 0]) {
    await phone.press('Send again');
    await expect.poll(() => phone.text().split('Send again').length - 1).toBe(left);
  }
  // One request for each message. The tries in the tunnel never reached the back end, and a
  // message sent twice would make it 3.
  await expect.poll(() => countRequests(backend, 'SendDmMessage')).toBe(2);
  phone.restart({ path: THREAD });
  await phone.see('Written in a tunnel');
  await phone.rest();
  expect(phone.text()).not.toContain('Not sent');
});

test('the list names what was not sent, also when the tunnel began before anything had come', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  // The connection goes right after the start, without waiting for a row of the thread. The
  // message may thus be the first thing the app has to keep for this conversation.
  phone.setOnline(false);
  phone.expectFault(/Failed to send message/);
  await phone.type('Message...', 'Written in a tunnel');
  await phone.press('Send message');
  await expect.poll(() => phone.text()).toContain('Message input: Written in a tunnel');
  phone.leave();

  phone.setOnline(true);
  phone.restart({ path: '/feed?activeTab=chats' });
  await phone.see(/^Not sent/);
});

test('half a message is there again after Android has ended the app, until it is sent', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.type('Message...', 'Written on the ferry');
  // Gives the app time to store the draft before it is left, and again before it is ended below.
  await phone.rest();
  phone.leave();
  await phone.rest();
  phone.restart({ path: THREAD });
  await phone.press('Send message');
  await phone.see(/^Sent/);
  expect(phone.text()).toContain('Written on the ferry');
  phone.leave();
  await phone.rest();
  phone.restart({ path: THREAD });
  await phone.see(/^Sent/);
  await phone.rest();
  // The bracket closes right after the label, so the field is empty. With a draft the words would
  // stand between them, as in "Message input: Half a mess".
  expect(phone.text()).toContain('Message input: ]');
});

test('a message that was under way when Android ended the app is there once', async ({ start, backend }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  // The answer takes a second, so that the app can be ended after the back end has the request and
  // before the app learns of it.
  await backend.fault({ operation: 'SendDmMessage', delayMs: 1000 });
  await phone.type('Message...', 'Just in time');
  await phone.press('Send message');
  const unsent = () => phone.handset.secureStorage.get('tolvenrik.unsent-messages');
  await expect.poll(unsent).toContain('Just in time');
  // Both must hold before the restart: the message is stored on the phone, and its request has
  // arrived. Otherwise the test would show the simpler case of a message that never left.
  await expect.poll(() => countRequests(backend, 'SendDmMessage')).toBe(1);
  phone.restart({ path: '/feed?activeTab=chats' });
  await phone.see('Just in time');
  await phone.press('Maren Skov');
  // Once the conversation is open, the app has to find that the message did arrive and drop it
  // from the stored ones.
  await expect.poll(unsent).not.toContain('Just in time');
});

test('what was recorded waits under the options, and nothing sounds there', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.press('Voice message');
  await expect.poll(() => phone.heard).toEqual(['the microphone']);
  await phone.press('Options');
  // Covering the recorder has to release the microphone, but the recording so far is kept, as
  // playing it after Back shows.
  await expect.poll(() => phone.heard).toEqual([]);
  await phone.back();
  await phone.press('Play voice message');
  await expect.poll(() => phone.heard).toEqual(['a sound']);
  await phone.press('Options');
  await expect.poll(() => phone.heard).toEqual([]);
  await phone.back();
  await phone.press('Send voice message');
  // The button goes away once the recording is sent, so neither pause has spoiled it.
  await phone.seeNo('Send voice message');
});
