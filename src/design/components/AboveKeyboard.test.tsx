import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

jest.mock('#/platform/measureView', () => ({
  measureView: (_: unknown, onMeasured: (frame: object) => void) =>
    onMeasured({ x: 0, y: 24, width: 360, height: 776 }),
}));

const keyboard = (event: 'keyboardDidShow' | 'keyboardDidHide', screenY: number) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));
const form = () => <AboveKeyboard testID="form" />;
const room = () => screen.getByTestId('form').props.style.flat().at(-1);

// React Native follows the keyboard from the first use of this.
beforeAll(() => void Keyboard.isVisible());
afterEach(() => keyboard('keyboardDidHide', 728));

test('content makes room for the keyboard, and takes it back', async () => {
  render(form());
  await keyboard('keyboardDidShow', 500);
  expect(room()).toEqual({ paddingBottom: 300 });

  // Android tells the height of what it leaves to apps, not where the keyboard now begins.
  await keyboard('keyboardDidHide', 728);
  expect(room()).toBe(false);
});

test('a form that comes while the keyboard is there makes room at once', async () => {
  await keyboard('keyboardDidShow', 500);
  render(form());
  expect(room()).toEqual({ paddingBottom: 300 });
});
