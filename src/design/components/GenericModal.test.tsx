/*
 * Checks which presses the dialog lets through to its callbacks, on a clock that the tests set
 * themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { GenericModal } from './GenericModal';

const onConfirm = jest.fn();
const onClose = jest.fn();

function DeleteDialog({ visible = true }) {
  return (
    <GenericModal
      visible={visible}
      title="Delete post?"
      confirmText="Delete"
      onConfirm={onConfirm}
      cancelText="Keep"
      onClose={onClose}
    />
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: 1_000_000 });
});
afterEach(() => jest.useRealTimers());

test('acts once on a double tap', () => {
  render(<DeleteDialog />);
  press('Delete');
  press('Delete');
  press('Keep');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  // 400 ms after the first press, which came at 1,000,000, a press counts again.
  jest.setSystemTime(1_000_400);
  press('Keep');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('is deaf while it fades out', () => {
  render(<DeleteDialog />);
  // `getByText` throws when it finds nothing, so the button must still be drawn here: what stops
  // the press is `visible`, not a missing button.
  screen.rerender(<DeleteDialog visible={false} />);
  press('Delete');
  expect(onConfirm).not.toHaveBeenCalled();
});
