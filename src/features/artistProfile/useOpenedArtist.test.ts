import { renderHook } from '@testing-library/react-native';
import { signIn } from '#/core/testing/session';
import { useOpenedArtist } from './useOpenedArtist';

const mockParams = jest.fn();
jest.mock('expo-router', () => ({ useLocalSearchParams: () => mockParams() }));

test.each([
  ['the artist', 'maren', 'maren'],
  ['the viewer', 'own', 'own'],
  ['their conversation', 'maren_own', 'maren'],
  ['a conversation of others', 'juno_maren', 'juno_maren'],
])('opened by the id of %s', async (_, profileId, opened) => {
  signIn({ profileId: 'own' });
  mockParams.mockReturnValue({ profileId });
  const { result } = await renderHook(() => useOpenedArtist());
  expect(result.current.profileId).toBe(opened);
});
