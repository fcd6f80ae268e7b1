import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { useCompetitionEntryComposeMode } from './useCompetitionEntryComposeMode';

test('putting the keyboard away ends it, also with a text begun; the field can then be entered again', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const { result } = renderHook(useCompetitionEntryComposeMode);
  act(() => result.current.onFocusChange(true));
  act(() => result.current.onWritingChange(true));
  expect(result.current.isComposing).toBe(true);

  act(() => void DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { screenY: 800 } }));
  expect(result.current.isComposing).toBe(false);
  expect(dismiss).toHaveBeenCalled();

  act(() => result.current.onFocusChange(true));
  expect(result.current.isComposing).toBe(true);
});
