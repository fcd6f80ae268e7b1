/*
 * Checks that a known extension in the path outweighs the word "video" anywhere else in the
 * address, and that `data:` addresses go by their type alone.
 */
import { isVideoUrl } from './mediaKinds';

// `videos/5f2c` has no extension, so its folder's name decides.
it.each([
  ['https://media.example/clips/live.MP4', true],
  ['https://media.example/clips/live.mov?signature=a.jpg', true],
  ['https://media.example/live.m3u8#t=3', true],
  ['file:///cache/clip.mov', true],
  ['https://media.example/videos/5f2c', true],
  ['data:video/mp4;base64,AAAA', true],
  ['https://media.example/pictures/music-video.jpg', false],
  ['https://media.example/videos/cover.PNG?type=video', false],
  ['https://media.example/pictures/5f2c', false],
  ['data:image/png;base64,video', false],
  ['', false],
  [null, false],
])('%p is a video: %p', (url, isVideo) => {
  expect(isVideoUrl(url)).toBe(isVideo);
});
