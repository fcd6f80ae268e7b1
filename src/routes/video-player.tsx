export { VideoPlayerScreen as default } from '#/features/playback/videos/VideoPlayerScreen';
