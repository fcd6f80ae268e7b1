import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { useReduceMotion } from '#/design/useReduceMotion';
import { resetSplashSessionForTests, WelcomeSplashScreen } from './WelcomeSplashScreen';

jest.mock('#/design/useReduceMotion');
jest.mock('expo-router', () => ({ useIsFocused: () => true, useRouter: () => ({ push: jest.fn() }) }));

const GREETING = 'Tolvenrik splash screen. Tap to continue.';
const greeting = () => screen.queryByLabelText(GREETING);
/** Only what can be pressed: the choice lies hidden under the greeting. */
const choice = () => screen.queryByRole('button', { name: 'Fan' });
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const open = () =>
  render(
    <StrictMode>
      <WelcomeSplashScreen />
    </StrictMode>,
  );

const isMotionReduced = jest.mocked(useReduceMotion);

beforeEach(() => {
  jest.useFakeTimers();
  isMotionReduced.mockReturnValue(false);
  resetSplashSessionForTests();
});
afterEach(() => jest.useRealTimers());

test('greets once a run, even when React mounts everything twice', async () => {
  const { unmount } = open();
  await wait(1800);
  await wait(640);
  expect(greeting()).toBeTruthy();
  expect(choice()).toBeNull();
  await wait(10);
  expect(greeting()).toBeNull();
  expect(choice()).toBeTruthy();

  unmount();
  open();
  expect(greeting()).toBeNull();
  expect(choice()).toBeTruthy();
});

test('a tap leads to the choice at once', async () => {
  open();
  await wait(300);
  fireEvent.press(screen.getByLabelText(GREETING));
  await wait(650);
  expect(choice()).toBeTruthy();
});

test('with reduced motion the choice takes the place of the logo without a fade', async () => {
  isMotionReduced.mockReturnValue(true);
  open();
  await wait(0);
  await wait(1790);
  expect(greeting()).toBeTruthy();
  await wait(10);
  await wait(0);
  expect(choice()).toBeTruthy();
});
