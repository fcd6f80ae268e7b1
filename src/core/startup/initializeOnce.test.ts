/*
 * Checks that a starter puts its task off to a microtask, gives the callers one shared promise,
 * and turns even a synchronous throw into a logged message, not a rejection.
 */
import { initializeOnce } from './initializeOnce';

test('runs once, after the caller is done, and logs what fails', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const task = jest.fn(() => {
    throw new Error('locked');
  });
  const start = initializeOnce(task, 'Session initialization failed');

  const runs = [start(), start()];
  expect(task).not.toHaveBeenCalled();
  await Promise.all(runs);
  await start();

  expect(task).toHaveBeenCalledTimes(1);
  expect(log).toHaveBeenCalledWith('Session initialization failed', 'locked');
  log.mockRestore();
});
