import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { wrapper } from '#/core/testing/queries';
import { TabHost } from './TabHost';

jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useRouter: () => ({}),
  usePathname: () => '/feed',
  useSegments: () => ['feed'],
}));
jest.mock('#/features/feed/queries', () => ({ useFeed: () => mockQueries.useFeed() }));
jest.mock('#/features/chat/list/ChatsTab', () => ({ ChatsTab: () => null }));
jest.mock('#/features/notifications/activity/Activity', () => ({ Activity: () => null }));
jest.mock('./OwnProfileTab', () => ({ OwnProfileTab: () => <MockSearch /> }));

/** An empty feed; a refresh of it never ends. */
const mockQueries = {
  useFeed: () => {
    const [isLoading, setIsLoading] = useState(false);
    return { posts: [], isError: true, isLoading, handleRefresh: async () => setIsLoading(true) };
  },
};

function MockSearch() {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel="Search" value={text} onChangeText={setText} />;
}

it('loading an empty feed anew takes nothing from the other tabs', () => {
  const { rerender } = render(<TabHost visibleBottomTab="profile" />, { wrapper });
  fireEvent.changeText(screen.getByLabelText('Search'), 'harp');

  rerender(<TabHost visibleBottomTab="feed" />);
  expect(screen.queryByLabelText('Search')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByLabelText('Loading feed')).toBeTruthy();

  rerender(<TabHost visibleBottomTab="profile" />);
  expect(screen.getByLabelText('Search').props.value).toBe('harp');
});
