/** A player that never begins. Tests of what plays hand over one of their own. */
export const createVideoPlayer = () => ({
  addListener: () => ({ remove: () => {} }),
  replaceAsync: async () => {},
  play: () => {},
  pause: () => {},
  release: () => {},
});
export const VideoView = () => null;
