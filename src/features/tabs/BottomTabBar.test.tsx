import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BottomNavProvider, useBottomNav, useHasBottomNav } from '#/core/navigation/bottomNav';
import { setTabUnread } from '#/core/navigation/unreadTabs';
import { useSessionStore } from '#/core/session/sessionStore';
import { BottomTabBar } from './BottomTabBar';

const mockRouter = { setParams: jest.fn(), dismissTo: jest.fn() };
let mockPathname = '/feed';
let mockIsFocused = true;
jest.mock('expo-router', () => ({
  useRouter: () => mockRouter,
  usePathname: () => mockPathname,
  useIsFocused: () => mockIsFocused,
}));

function State() {
  return <Text testID="state">{`${useBottomNav().activeTab} ${useHasBottomNav()}`}</Text>;
}

const open = (bar = <BottomTabBar />) =>
  render(
    <BottomNavProvider>
      {bar}
      <State />
    </BottomNavProvider>,
  );

function signIn(role: string) {
  const user = { id: 'u1', email: 'me@example.org', role, profileId: 'p1' };
  useSessionStore.setState({ session: { user, tokens: { accessToken: 'token', refreshToken: '' } } });
}

beforeEach(() => {
  jest.clearAllMocks();
  mockPathname = '/feed';
  mockIsFocused = true;
  signIn('fan');
});

const tabNames = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);

test.each([
  { role: 'fan', tabs: ['Feed, selected', 'Explore', 'Chats', 'Activity', 'Profile'] },
  { role: 'ARTIST', tabs: ['Feed, selected', 'Explore', 'Chats', 'Activity', 'Marketplace', 'Profile'] },
])('a bar for "$role" has $tabs.length tabs', ({ role, tabs }) => {
  signIn(role);
  open();
  expect(tabNames()).toEqual(tabs);
});

test('on the feed a press changes the tab and goes nowhere', () => {
  open();
  fireEvent.press(screen.getByLabelText('Chats'));
  expect(screen.getByTestId('state')).toHaveTextContent('chats true');
  expect(mockRouter.setParams).toHaveBeenCalledWith({ activeTab: 'chats' });
  expect(mockRouter.dismissTo).not.toHaveBeenCalled();
});

test.each(['Explore', 'Marketplace, selected'])(
  'elsewhere a press on "%s" leads down to the feed that lies below',
  (label) => {
    mockPathname = '/pitch-details';
    signIn('brand');
    open(<BottomTabBar activeTab="marketplace" />);
    fireEvent.press(screen.getByLabelText(label));
    const activeTab = label.split(',')[0]?.toLowerCase();
    expect(mockRouter.dismissTo).toHaveBeenCalledWith({ pathname: '/feed', params: { activeTab } });
    expect(screen.getByTestId('state')).toHaveTextContent(`${activeTab} true`);
  },
);

test('a bar under another screen reserves no room', () => {
  mockIsFocused = false;
  open();
  expect(screen.getByTestId('state')).toHaveTextContent('feed false');
});

test('a tab with something unread is marked, also on a disabled bar', () => {
  open(<BottomTabBar disabled />);
  expect(screen.queryByTestId('unread-chats')).toBeNull();
  act(() => setTabUnread('chats', true));
  expect(screen.getByTestId('unread-chats')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Chats'));
  expect(mockRouter.setParams).not.toHaveBeenCalled();
});
