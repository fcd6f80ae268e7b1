import { updateCompetition } from '#/features/competitions/service';
import * as uploads from '#/features/media/uploads/service';
import { type CompetitionForm, competitionUpload, EMPTY_COMPETITION } from './competitionUpload';
import { isStepValid } from './useCompetitionForm';

jest.mock('#/core/api/graphql');
jest.mock('#/features/competitions/service');
jest.mock('#/features/media/uploads/service');
jest.mock('#/platform/videoFrames', () => ({ takeVideoFrames: async () => ['file:///still'] }));

const file = { uri: 'file:///a', mimeType: '', filename: 'a' };

beforeEach(() => {
  jest.mocked(uploads.uploadPublicImageResult).mockResolvedValue({ key: 'picture', publicUrl: '' });
  jest.mocked(uploads.uploadVideoMedia).mockResolvedValue({ mediaId: '1', objectKey: 'clip' });
  jest.mocked(uploads.uploadAudioMedia).mockResolvedValue({ mediaId: '2', objectKey: 'sound' });
});

async function keysOf(changes: Partial<CompetitionForm>) {
  await competitionUpload.upload({
    form: { ...EMPTY_COMPETITION, ...changes },
    profileId: 'p',
    itemId: 'c',
    onProgress: () => {},
    send: (request) => request(),
  });
  const [, input] = jest.mocked(updateCompetition).mock.lastCall ?? [];
  return Object.fromEntries(Object.entries(input ?? {}).filter(([name]) => name.endsWith('Key')));
}

test.each<[string, Partial<CompetitionForm>, object]>([
  ['what was there stays', { media: { type: 'image', uri: 'https://a' }, audio: { name: 'a' } }, {}],
  [
    'a picture takes the place of a video',
    {
      media: { type: 'image', uri: 'a', files: { cover: file, feedPicture: file } },
      audio: { name: 'a' },
      heldFiles: ['videoKey', 'audioKey'],
    },
    { imageKey: 'picture', feedImageKey: 'picture', videoKey: '' },
  ],
  [
    'a video takes the place of a picture, and the sound goes',
    {
      media: { type: 'video', uri: 'a', file },
      audio: null,
      heldFiles: ['imageKey', 'feedImageKey', 'audioKey'],
    },
    { videoKey: 'clip', imageKey: 'picture', feedImageKey: '', audioKey: '' },
  ],
  [
    'where nothing was, nothing is taken away',
    { media: { type: 'video', uri: 'a', file } },
    { videoKey: 'clip', imageKey: 'picture' },
  ],
  [
    'a new sound goes up',
    { media: { type: 'image', uri: 'https://a' }, audio: { name: 'a', file } },
    { audioKey: 'sound' },
  ],
])('%s', async (_, changes, keys) => expect(await keysOf(changes)).toEqual(keys));

test.each<[number, Partial<CompetitionForm>, boolean]>([
  [1, { title: ' ', shortInfo: 'a', description: 'a' }, false],
  [2, { startDate: '2026-01-01', endDate: '2026-01-01', entryMethods: ['photo'] }, true],
  [2, { startDate: '2026-01-02', endDate: '2026-01-01', entryMethods: ['photo'] }, false],
  [2, { startDate: '2026-01-01', endDate: '2026-01-01' }, false],
  [3, { audio: { name: 'a' } }, false],
])('step %p with %p can be left: %p', (step, changes, isValid) => {
  expect(isStepValid(step, { ...EMPTY_COMPETITION, ...changes })).toBe(isValid);
});

test('a picture of which the phone has lost one crop is chosen anew', () => {
  const [cover, feedPicture] = ['cover', 'feed'].map((uri) => ({ ...file, uri }));
  const media = { type: 'image', uri: 'feed', files: { cover, feedPicture } } as CompetitionForm['media'];
  const without = (lost: string) =>
    competitionUpload.withoutLostFiles({ ...EMPTY_COMPETITION, media }, (one) =>
      one && one.uri !== lost ? one : null,
    ).media;
  expect(['cover', 'feed', 'another'].map(without)).toEqual([null, null, media]);
});
