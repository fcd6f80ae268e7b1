import type { UploadAsset } from '../uploads/records';
import { getLocalFileSize, prepareUploadFileUri } from './localFiles';

/** A file as long as this device has it, else null. */
export type IfThere = <File extends { uri: string }>(file: File | null | undefined) => File | null;

/** The system clears files away when it needs the room, and a page that is loaded anew has none of its files. */
export async function lookForFiles(form: unknown): Promise<IfThere> {
  const lost = new Set<string>();
  for (const { uri } of filesIn(form)) if (!(await getLocalFileSize(uri))) lost.add(uri);
  return (file) => (file && !lost.has(file.uri) ? file : null);
}

/** The same form with null in place of a file that is gone, and without it in a list. */
export async function withoutLostFiles<Form>(form: Form): Promise<Form> {
  const ifThere = await lookForFiles(form);
  return JSON.parse(JSON.stringify(form), (_, value) => {
    if (Array.isArray(value)) return value.filter((entry) => entry !== null);
    return typeof value?.uri === 'string' ? ifThere(value) : value;
  });
}

/** The same form with copies of what other apps hold: that can be read only as long as this one runs. */
export async function withOwnCopies<Form>(form: Form): Promise<Form> {
  const copies = new Map<unknown, string>();
  for (const file of filesIn(form)) {
    if (file.uri.startsWith('content:')) copies.set(file.uri, await prepareUploadFileUri(file));
  }
  if (copies.size === 0) return form;
  return JSON.parse(JSON.stringify(form), (_, value) => copies.get(value) ?? value);
}

/** On this device, wherever in the form they stand. */
function filesIn(form: unknown): UploadAsset[] {
  const files: UploadAsset[] = [];
  JSON.stringify(form, (_, value) => {
    if (typeof value?.uri === 'string' && !/^https?:/.test(value.uri)) files.push(value);
    return value;
  });
  return files;
}
