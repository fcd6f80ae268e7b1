import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { GenericModal } from './GenericModal';

// Drawn whether visible or not, as a window that fades out.
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  default: ({ children }: PropsWithChildren) => children,
}));

const onConfirm = jest.fn();
const onClose = jest.fn();

function DeleteDialog({ visible = true, inline = false }) {
  return (
    <GenericModal
      visible={visible}
      inline={inline}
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

test.each([false, true])('acts once on a double tap, inline %s', (inline) => {
  render(<DeleteDialog inline={inline} />);
  press('Delete');
  press('Delete');
  press('Keep');
  expect(onConfirm).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();

  jest.setSystemTime(1_000_400);
  press('Keep');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('is deaf while it fades out', () => {
  render(<DeleteDialog />);
  screen.rerender(<DeleteDialog visible={false} />);
  press('Delete');
  expect(onConfirm).not.toHaveBeenCalled();
});
