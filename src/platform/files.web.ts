import type { FilePut, PutAnswer } from './files';

/** A chosen or made file has an address of the page's own ("blob:"). */
async function readBlob(uri: string): Promise<Blob> {
  return (await fetch(uri)).blob();
}

export async function readFileSize(uri: string): Promise<number | null> {
  return (await readBlob(uri)).size;
}

/** What a browser holds needs no copy. */
export async function copyToCache(uri: string): Promise<string> {
  return uri;
}

export async function downloadToCache(url: string): Promise<string> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`The file could not be loaded (${answer.status})`);
  return URL.createObjectURL(await answer.blob());
}

export async function putFile({ uri, url, headers, onSent, signal }: FilePut): Promise<PutAnswer> {
  const file = await readBlob(uri);
  return new Promise((resolve, reject) => {
    // Only this kind of request tells how far it is.
    const request = new XMLHttpRequest();
    request.open('PUT', url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.upload.onprogress = ({ loaded, total }) => onSent(loaded, total);
    request.onload = () => resolve({ status: request.status, etag: request.getResponseHeader('ETag') });
    request.onerror = () => reject(new Error('The upload got no answer'));
    request.onabort = () => reject(new Error('The upload was called off'));
    signal.addEventListener('abort', () => request.abort());
    request.send(file);
  });
}
