import { AppState } from 'react-native';
import { keepListening } from './keepListening';

test('a failed listener begins again, later each time, and at once on the return to the app', () => {
  jest.useFakeTimers();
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
