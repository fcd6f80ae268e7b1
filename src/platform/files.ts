import { File, Paths, UploadType } from 'expo-file-system';
import { phoneFiles } from './phoneFiles';

/** In bytes. Null when the file isn't there or nobody can tell. */
export async function readFileSize(uri: string): Promise<number | null> {
  const file = new File(uri);
  return file.exists ? file.size : null;
}

/** Answers with the address of the copy. The system clears the folder when it needs the room. */
export async function copyToCache(uri: string, name: string): Promise<string> {
  const copy = new File(Paths.cache, name);
  await phoneFiles().copy(uri, copy.uri);
  return copy.uri;
}

/** Once for each name: what has come whole is there the next time. Fails when the server doesn't hand it over. */
export async function downloadToCache(url: string, name: string): Promise<string> {
  const file = new File(Paths.cache, name);
  if (file.exists && file.size > 0) return file.uri;
  // It gets its name when all of it is here: a lost connection leaves a part.
  const part = new File(Paths.cache, `${name}.part`);
  await File.downloadFileAsync(url, part, { idempotent: true });
  await part.move(file, { overwrite: true });
  return file.uri;
}

export interface FilePut {
  uri: string;
  url: string;
  headers: Record<string, string>;
  /** Told whenever bytes have left. */
  onSent: (bytes: number, total: number) => void;
  signal: AbortSignal;
}

export interface PutAnswer {
  /** 0 when the answer had none. */
  status: number;
  etag: string | null;
}

/** Sends the file as it is, without reading it into memory. Fails when no answer comes. */
export async function putFile({ uri, url, headers, onSent, signal }: FilePut): Promise<PutAnswer> {
  const answer = await new File(uri).upload(url, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
    headers,
    onProgress: ({ bytesSent, totalBytes }) => onSent(bytesSent, totalBytes),
    signal,
  });
  const etag = Object.entries(answer.headers ?? {}).find(([name]) => name.toLowerCase() === 'etag')?.[1];
  return { status: answer.status ?? 0, etag: etag ?? null };
}
