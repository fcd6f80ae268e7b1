import { request } from '#/core/testing/queries';
import { compressImageForUpload } from '#/features/media/files/compressImageForUpload';
import * as uploads from '#/features/media/uploads/service';
import type { CompetitionEntryMedia } from './records';
import { submitCompetitionEntry } from './submitEntry';

jest.mock('#/core/api/graphql');
jest.mock('#/features/media/uploads/service');
jest.mock('#/features/media/files/compressImageForUpload');

const file = { uri: 'file:///a', mimeType: '', filename: 'a' };

beforeEach(() => {
  request.mockResolvedValue({ createEntry: { success: true } });
  jest.mocked(compressImageForUpload).mockImplementation(async (asset) => asset);
  jest.mocked(uploads.uploadPublicImageResult).mockResolvedValue({ key: 'picture', publicUrl: '' });
  jest.mocked(uploads.uploadAudioMedia).mockResolvedValue({ mediaId: '1', objectKey: 'sound' });
  jest.mocked(uploads.uploadVideoMedia).mockResolvedValue({ mediaId: '2', objectKey: 'clip' });
});

const submit = (type: CompetitionEntryMedia['type']) =>
  submitCompetitionEntry({ competitionId: 'c', profileId: 'me', media: { type, file } });

it.each([
  ['photo', { imageKey: 'picture' }],
  ['audio', { audioKey: 'sound' }],
  ['video', { videoKey: 'clip' }],
] as const)('enters a %s with the key of its upload only', async (type, key) => {
  await submit(type);
  expect(request).toHaveBeenLastCalledWith(expect.any(String), {
    input: { competitionId: 'c', profileId: 'me', ...key },
  });
});

it('says why the server refuses, and enters nothing that isn’t uploaded', async () => {
  request.mockResolvedValue({ createEntry: { success: false, message: 'Too late.' } });
  await expect(submit('photo')).rejects.toThrow('Too late.');
  request.mockResolvedValue({ createEntry: { success: false, message: '' } });
  await expect(submit('photo')).rejects.toThrow('ENTRY_CREATE_FAILED');

  request.mockClear();
  jest.mocked(uploads.uploadAudioMedia).mockRejectedValue(new Error('UPLOAD_FAILED'));
  await expect(submit('audio')).rejects.toThrow('UPLOAD_FAILED');
  expect(request).not.toHaveBeenCalled();
});
