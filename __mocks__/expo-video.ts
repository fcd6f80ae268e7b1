// No test plays a video: what does takes its player as a parameter.
export const createVideoPlayer = jest.fn();
export const VideoView = () => null;
