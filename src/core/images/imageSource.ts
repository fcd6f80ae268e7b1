import { decodeOrKeep, isHttpUrl } from '#/core/links/urls';

/** What an image view takes: a picture that ships with the app, or one at an address. */
export type ImageSource = number | { readonly uri: string };

const sourcesByUri = new Map<string, ImageSource>();

/** The same address always gives the same record, so that image views don't load again. */
export function getImageSource(source: ImageSource | string | null | undefined): ImageSource | undefined {
  if (typeof source !== 'string') {
    return source ?? undefined;
  }
  const uri = source.trim();
  if (uri === '') {
    return undefined;
  }
  const known = sourcesByUri.get(uri);
  if (known) {
    return known;
  }
  const created = { uri };
  sourcesByUri.set(uri, created);
  return created;
}

/** A list key for a picture. */
export function extractImageKey(source: ImageSource | null | undefined, fallback: string | number): string {
  return typeof source === 'object' && typeof source?.uri === 'string' ? source.uri : String(fallback);
}

/** A picture or recording on this phone, as opposed to one on the web. */
export function isLocalMediaUri(uri: string | null | undefined): boolean {
  return Boolean(uri?.trim()) && !isHttpUrl(uri);
}

const EMBEDDED_URL = /\/(https?)(?::|%3A)(\/\/[^?\s]*)/i;

/** Some picture addresses wrap the address of an outside picture: that one is loaded, without its query. */
export function resolveProfilePictureUrl(url: string | null | undefined): string | null {
  const trimmed = url?.trim();
  if (!trimmed) {
    return null;
  }
  const [, scheme, rest = ''] = EMBEDDED_URL.exec(trimmed) ?? [];
  return scheme ? `${scheme}:${decodeOrKeep(rest).replace(/\?.*$/s, '')}` : trimmed;
}
