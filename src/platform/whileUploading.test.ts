/*
 * Checks that overlapping uploads share one stretch of the phone's time, and that a native module
 * which throws doesn't spoil the upload.
 */
import { whileUploading } from './whileUploading';

const phone = globalThis.expo.modules.PhoneUploads as { begin: () => void; end: () => void };

test('the phone gives its time until the last upload is over', async () => {
  const end = jest.spyOn(phone, 'end');
  let finish = () => {};
  const long = whileUploading(() => new Promise<void>((resolve) => (finish = resolve)));
  // This one starts and ends within the long one: the count goes 1, 2, 1, so the end isn't told
  // yet.
  await whileUploading(async () => {});
  expect(end).not.toHaveBeenCalled();
  finish();
  await long;
  expect(end).toHaveBeenCalledTimes(1);
});

test('an upload goes well on a phone that refuses its time', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  for (const what of ['begin', 'end'] as const) {
    jest.spyOn(phone, what).mockImplementation(() => {
      throw new Error('Not allowed');
    });
  }
  await expect(whileUploading(async () => 'sent')).resolves.toBe('sent');
});
