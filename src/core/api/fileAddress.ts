import { getApiBaseUrl } from './configuration';

/**
 * Documents are the same for everybody, but not everybody reaches the back end at the same address: a file of its own
 * may be named in them without one.
 */
export function toFileAddress(file: string): string {
  return !file || /^[a-z]+:/i.test(file) ? file : `${getApiBaseUrl()}/${file}`;
}
