import { renderHook } from '@testing-library/react-native';
import { settle, wrapper } from '#/core/testing/queries';
import { choosePhotos } from '#/features/media/photos/choosePhotos';
import { useParticipation } from './useParticipation';

jest.mock('#/features/media/photos/choosePhotos');
jest.mock('#/platform/pictureFiles', () => ({ readPictureSize: async () => ({ width: 1, height: 1 }) }));

const fileOf = (kind: string) => ({ uri: `file:///${kind}`, mimeType: '', filename: kind });

test('a file that comes late is kept for its kind, and leads nobody away from another one', async () => {
  let giveFile = (_file: object) => {};
  jest.mocked(choosePhotos).mockReturnValue(
    new Promise((resolve) => {
      giveFile = (file) => resolve([file as ReturnType<typeof fileOf>]);
    }),
  );
  const flow = { competitionId: 'c', isOpen: true, onClose: () => {} };
  const { result } = await renderHook(() => useParticipation(flow), { wrapper });
  const seen = () => [result.current.kind, result.current.isPreview, result.current.file?.filename];
  const { takeFile } = result.current;
  await settle(() => result.current.choose('photo'));
  await settle(() => result.current.choose('audio'));
  await settle(() => takeFile('audio', fileOf('audio')));
  await settle(() => takeFile('video', fileOf('video')));
  await settle(() => giveFile(fileOf('photo')));
  expect(seen()).toEqual(['audio', true, 'audio']);

  for (const _ of ['step', 'choice']) await settle(() => result.current.back());
  await settle(() => result.current.choose('video'));
  expect(seen()).toEqual(['video', false, 'video']);
  await settle(() => result.current.back());
  await settle(() => result.current.choose('photo'));
  expect(seen()).toEqual(['photo', true, 'photo']);
});
