import { renderHook } from '@testing-library/react-native';
import { useNotice } from '#/core/notices/noticeStore';
import { request, settle, wrapper } from '#/core/testing/queries';
import { useCodeSignIn } from './useCodeSignIn';

jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }) }));
jest.mock('#/core/api/graphql');

test.each(['complete', 'resend'] as const)(
  'an artist who tries again (%s) reads no more of the failure before',
  async (tryAgain) => {
    const { result } = await renderHook(() => useCodeSignIn('artist', 'anna@example.org'), { wrapper });
    request.mockRejectedValueOnce(new Error('Wrong code'));
    await settle(() => result.current.complete('1234'));
    expect(useNotice.getState().notice).toMatchObject({ tone: 'error' });

    request.mockReturnValueOnce(new Promise(() => {}));
    await settle(() => void result.current[tryAgain]('4321'));
    expect(useNotice.getState().notice).toBeNull();
  },
);
