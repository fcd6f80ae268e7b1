/** The storage key of an uploaded picture, from its public address. */
export function imageKeyFromUrl(url: string | null | undefined): string {
  if (!url) {
    return '';
  }
  try {
    return decodeURIComponent(new URL(url).pathname.replace(/^\/+/, ''));
  } catch {
    return url.replace(/^\/+/, '');
  }
}
