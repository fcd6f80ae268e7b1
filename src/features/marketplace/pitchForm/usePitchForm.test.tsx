import { act, renderHook } from '@testing-library/react-native';
import { settle, wrapper } from '#/core/testing/queries';
import { refreshMarketplace } from '../refreshMarketplace';
import { emptyPitchForm, type PitchForm } from './pitchForm';
import { usePitchForm } from './usePitchForm';

jest.mock('../refreshMarketplace', () => ({ refreshMarketplace: jest.fn() }));

const stored: PitchForm = {
  ...emptyPitchForm(),
  title: 'Songs',
  category: 'Music',
  honorarium: '500',
  deadline: '2027-01-15T00:00:00.000Z',
  cover: 'https://example.org/cover.jpg',
};
const send = jest.fn<Promise<void>, [unknown]>();

const open = () =>
  renderHook(
    ({ initial }: { initial: PitchForm }) =>
      usePitchForm({ name: 'pitch', initial, texts: 'Marketplace.editPitch', send }),
    { wrapper, initialProps: { initial: stored } },
  );

beforeEach(() => {
  send.mockReset().mockResolvedValue();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a newer answer fills a form that nobody has touched, and leaves the others alone', async () => {
  const { result, rerender } = await open();
  await rerender({ initial: { ...stored, title: 'Newer' } });
  expect(result.current.form.title).toBe('Newer');

  await act(() => result.current.handleHonorariumChange('1500,50'));
  await rerender({ initial: { ...stored, title: 'Newest' } });
  expect(result.current.form).toMatchObject({ title: 'Newer', honorarium: '1500.50' });
  expect(result.current.hasChanges).toBe(true);
});

test.each([
  ["Field 'title': A title must have at least 3 characters.", 'Pitch title must be at least 3 characters'],
  ["Field 'endAt': The deadline must lie ahead.", 'The deadline must lie ahead.'],
  ['UPLOAD_FAILED', 'Failed to upload image. Please try again.'],
])('"%s" is told as "%s", and can be tried again', async (message, told) => {
  const { result } = await open();
  send.mockRejectedValueOnce(new Error(message));
  await settle(() => result.current.save());
  expect(result.current).toMatchObject({ errorMessage: told, isDone: false, form: stored });
  expect(refreshMarketplace).not.toHaveBeenCalled();

  await settle(() => result.current.save());
  expect(result.current).toMatchObject({ errorMessage: '', isDone: true });
  jest.mocked(refreshMarketplace).mockClear();
});
