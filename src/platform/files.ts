import { File, Paths, UploadType } from 'expo-file-system';

/** In bytes. Null when the file isn't there or nobody can tell. */
export async function readFileSize(uri: string): Promise<number | null> {
  const file = new File(uri);
  return file.exists ? file.size : null;
}

/** Answers with the address of the copy. The system clears the folder when it needs the room. */
export async function copyToCache(uri: string, name: string): Promise<string> {
  const copy = new File(Paths.cache, name);
  await new File(uri).copy(copy);
  return copy.uri;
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
