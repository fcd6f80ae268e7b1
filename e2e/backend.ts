import { fork } from 'node:child_process';

export interface Fault {
  operation: string;
  delayMs?: number;
  /** The connection breaks, before anything is done or, with "answer", when all is done. */
  drop?: true | 'answer';
  error?: string;
  refuse?: string;
  status?: number;
  times?: number;
}

/** Where the phones are. Tests and back ends call the same day "today". */
export const TIMEZONE = 'Europe/Copenhagen';
process.env.TZ = TIMEZONE;

/** A back end of one's own, in its own process, with what its control room offers. */
export interface Backend {
  url: string;
  documentsUrl: string;
  reset: () => Promise<void>;
  /** The next calls of an operation go wrong in the way given. */
  fault: (fault: Fault) => Promise<void>;
  session: (email: string, options?: { role?: string; lifetimeSeconds?: number }) => Promise<Session>;
  mail: (to: string) => Promise<{ to: string; code: string; sentAt: string }[]>;
  writeDocument: (path: string, data: Record<string, unknown>) => Promise<void>;
  /** What somebody does on another phone. */
  ask: (email: string, query: string, variables: object) => Promise<void>;
  requests: () => Promise<{ operation: string; variables: Record<string, unknown> }[]>;
  stop: () => void;
}

export interface Session {
  user: { id: string; email: string; role: string; profileId?: string | null };
  tokens: { accessToken: string; refreshToken: string };
}

export async function launchBackend(environment: Record<string, string> = {}): Promise<Backend> {
  const program = fork('backend/main.ts', {
    execArgv: ['--import', 'tsx'],
    env: { ...process.env, PORT: '0', ...environment },
    stdio: ['ignore', 'ignore', 'inherit', 'ipc'],
  });
  const { url, documentsUrl } = await new Promise<Pick<Backend, 'url' | 'documentsUrl'>>(
    (resolve, reject) => {
      program.once('message', resolve);
      program.once('exit', (code) =>
        reject(new Error(`The back end ended with code ${code} before it was ready.`)),
      );
    },
  );

  const send = async (path: string, body?: unknown, headers = {}) => {
    const answer = await fetch(`${url}/${path}`, {
      method: body === undefined ? 'GET' : 'POST',
      // A connection that is kept may end just when it is used again.
      headers: { 'Content-Type': 'application/json', Connection: 'close', ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`/${path} answered ${answer.status}: ${await answer.text()}`);
    const text = await answer.text();
    return text ? JSON.parse(text) : undefined;
  };
  const ask = (path: string, body?: unknown) => send(`dev/${path}`, body);

  return {
    url,
    documentsUrl,
    reset: () => ask('reset', {}),
    fault: (fault) => ask('faults', fault),
    session: (email, options) => ask('session', { email, ...options }),
    mail: (to) => ask(`mail?to=${encodeURIComponent(to)}`),
    writeDocument: (path, data) => ask('documents', { path, data }),
    async ask(email, query, variables) {
      const { tokens, user } = await ask('session', { email });
      const headers = { Authorization: `Bearer ${tokens.accessToken}`, 'X-Profile-Id': user.profileId ?? '' };
      const { errors } = await send('graphql', { query, variables }, headers);
      if (errors) throw new Error(JSON.stringify(errors));
    },
    requests: () => ask('requests'),
    stop: () => program.kill(),
  };
}

/** How often the app has asked for this. */
export const countRequests = async (backend: Backend, operation: string): Promise<number> =>
  (await backend.requests()).filter((request) => request.operation === operation).length;
