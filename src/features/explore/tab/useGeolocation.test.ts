import { act, renderHook } from '@testing-library/react-native';
import { getPosition, requestPositionPermission } from '#/platform/position';
import { useGeolocation } from './useGeolocation';

jest.mock('#/platform/position');

const HERE = { latitude: 56, longitude: 10 };
const after = <Value>(ms: number, value: Value) => new Promise<Value>((done) => setTimeout(done, ms, value));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { name: 'found', allowed: true, position: () => after(9_000, HERE), known: HERE },
  { name: 'found too late', allowed: true, position: () => after(11_000, HERE), known: null },
  { name: 'not to be had', allowed: true, position: () => Promise.reject(new Error('off')), known: null },
  { name: 'refused', allowed: false, position: () => after(0, HERE), known: null },
])('a position that is $name', async ({ allowed, position, known }) => {
  // Whoever is asked takes their time.
  jest.mocked(requestPositionPermission).mockImplementation(() => after(60_000, allowed));
  jest.mocked(getPosition).mockImplementation(position);
  const { result } = renderHook(useGeolocation);
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  expect(result.current).toEqual({ coordinates: null, loading: true });
  await act(() => jest.advanceTimersByTimeAsync(11_500));
  expect(result.current).toEqual({ coordinates: known, loading: false });
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(result.current.coordinates).toEqual(known);
});
