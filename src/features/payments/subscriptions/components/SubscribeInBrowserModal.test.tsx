import { fireEvent, render, screen } from '@testing-library/react-native';
import { SubscribeInBrowserModal } from './SubscribeInBrowserModal';

const confirm = () => fireEvent.press(screen.getByTestId('modal-confirm-button'));

test('where the app sells nothing, it says where to subscribe, and asks anew the next time', () => {
  const onClose = jest.fn();
  const modal = <SubscribeInBrowserModal visible unlockFirst onClose={onClose} />;
  render(modal);
  confirm();
  expect(screen.getByText('Subscribe in browser to continue')).toBeTruthy();
  expect(onClose).not.toHaveBeenCalled();

  confirm();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Subscribe to unlock')).toBeTruthy();
});

test('where it does, it subscribes and closes', () => {
  const calls: string[] = [];
  render(
    <SubscribeInBrowserModal
      visible
      unlockFirst
      onSubscribe={() => calls.push('subscribe')}
      onClose={() => calls.push('close')}
    />,
  );
  confirm();
  expect(calls).toEqual(['subscribe', 'close']);
});
