import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { InFront } from '#/core/navigation/inFront';
import { dismissNotice, useNotice } from '#/core/notices/noticeStore';
import { clearPersonsData } from '#/core/session/personLeaves';
import { useSubmission } from './useSubmission';

let isInFront = true;
const wrapper = ({ children }: PropsWithChildren) => InFront({ when: isInFront, children });

beforeEach(() => {
  isInFront = true;
  dismissNotice();
});

async function sendAndFail(meanwhile: (form: Awaited<ReturnType<typeof openForm>>) => unknown) {
  const form = await openForm();
  let fail = (_error: Error) => {};
  const task = () => new Promise((_, reject) => (fail = reject));
  await act(async () => void form.result.current.submit(task));
  await act(async () => void (await meanwhile(form)));
  await act(async () => fail(new Error('Refused')));
  return { shown: form.result.current.errorMessage, notice: useNotice.getState().notice };
}
const openForm = async () => renderHook(() => useSubmission(), { wrapper });
const told = { tone: 'error', message: 'Refused' };

test.each([
  ['who waits reads it in the form', () => {}, { shown: 'Refused', notice: null }],
  ['who has gone back is told', ({ unmount }) => unmount(), { shown: '', notice: told }],
  [
    'who is on another screen is told there',
    ({ rerender }) => {
      isInFront = false;
      return rerender({});
    },
    { shown: '', notice: told },
  ],
  [
    'the next person hears nothing of it',
    async ({ unmount }) => {
      await clearPersonsData('anna');
      await unmount();
    },
    { shown: '', notice: null },
  ],
] satisfies [string, Parameters<typeof sendAndFail>[0], object][])(
  'a failure: %s',
  async (_, meanwhile, expected) => {
    expect(await sendAndFail(meanwhile)).toEqual(expected);
  },
);

test('a form that is opened anew waits for what the former one has sent; the next person doesn’t', async () => {
  const open = async () => renderHook(() => useSubmission({ about: 'payout' }), { wrapper });
  const task = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  let answer = () => {};
  const former = await open();
  await act(async () => void former.result.current.submit(task, '100'));
  await former.unmount();

  const { result } = await open();
  expect(result.current).toMatchObject({ isSubmitting: true, subject: '100' });
  await act(async () => void result.current.submit(task));
  expect(task).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  expect(result.current.isSubmitting).toBe(false);

  await act(async () => void result.current.submit(task));
  await act(() => clearPersonsData('anna'));
  expect(result.current.isSubmitting).toBe(false);
});
