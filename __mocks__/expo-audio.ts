// No test plays or records: what does takes its player or recorder as a parameter.
export const createAudioPlayer = jest.fn();
export const setAudioModeAsync = jest.fn(async () => {});
export const requestRecordingPermissionsAsync = jest.fn(async () => ({ granted: true }));
export const RecordingPresets = { HIGH_QUALITY: {} };
export const AudioModule = {};
