/*
 * Presses the same button three times under different props and counts how many presses reach
 * `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BookmarkIcon } from '../icons/BookmarkIcon';
import { IconButton } from './IconButton';

test.each([
  ['a slip of the finger counts once', {}, 1],
  ['what plays obeys every press', { takesQuickPresses: true }, 3],
  ['what can’t be done takes none', { disabled: true }, 0],
  ['what is being done waits', { isBusy: true }, 0],
])('%s', (_, props, taken) => {
  const onPress = jest.fn();
  render(<IconButton Icon={BookmarkIcon} label="Save" onPress={onPress} {...props} />);
  // No time is let pass between the presses, so the guard against repeated ones takes only the
  // first, unless `takesQuickPresses` goes round it.
  for (let press = 0; press < 3; press++) fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(taken);
});
