const VIDEO_EXTENSIONS = ['mp4', 'm4v', 'mov', 'webm', 'm3u8', 'mkv', 'avi', 'ogv'];
const PICTURE_EXTENSIONS = ['jpg', 'jpeg', 'png', 'webp', 'gif', 'heic', 'heif', 'avif', 'bmp', 'svg'];

/** The path's extension decides. Only an address without a known one is a video because it says so. */
export function isVideoUrl(url: string | null | undefined): boolean {
  const address = url?.trim().toLowerCase() ?? '';
  if (address.startsWith('data:')) return address.startsWith('data:video/');
  const [path = ''] = address.split(/[?#]/);
  const extension = path.slice(path.lastIndexOf('.') + 1);
  if (VIDEO_EXTENSIONS.includes(extension)) return true;
  return !PICTURE_EXTENSIONS.includes(extension) && address.includes('video');
}
