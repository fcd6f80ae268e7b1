import { AppState } from 'react-native';
import { keepListening } from './keepListening';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one that had worked begins again soon, however often it has failed before', () => {
  let fail = () => {};
  const listen = jest.fn((onFailure: () => void) => {
    fail = onFailure;
    return () => {};
  });
  const end = keepListening(listen);
  for (const waitMs of [2000, 4000, 8000]) {
    fail();
    jest.advanceTimersByTime(waitMs);
  }
  expect(listen).toHaveBeenCalledTimes(4);
  jest.advanceTimersByTime(60_000);
  fail();
  jest.advanceTimersByTime(2000);
  expect(listen).toHaveBeenCalledTimes(5);
  end();
});

test('a failed listener begins again, later each time, and at once on the return to the app', () => {
  let returnToApp = (_state: 'active') => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    returnToApp = listener as typeof returnToApp;
    return { remove: () => {} } as never;
  });
  const stop = jest.fn();
  let fail = () => {};
  const listen = jest.fn((onFailure: () => void) => {
    fail = onFailure;
    return stop;
  });

  const end = keepListening(listen);
  returnToApp('active');
  expect(listen).toHaveBeenCalledTimes(1);
  fail();
  jest.advanceTimersByTime(2000);
  expect(listen).toHaveBeenCalledTimes(2);
  fail();
  jest.advanceTimersByTime(2000);
  expect(listen).toHaveBeenCalledTimes(2);
  returnToApp('active');
  expect(listen).toHaveBeenCalledTimes(3);

  fail();
  end();
  jest.advanceTimersByTime(100_000);
  expect(listen).toHaveBeenCalledTimes(3);
  expect(stop).toHaveBeenCalledTimes(1);
});
