import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { completeAnswer } from '../src/core/api/completeAnswer';
import type { KnownText, OperationOf } from '../src/core/api/operationTypes';
import { type BackendOptions, startBackend } from './startBackend';

interface Answer<Data> {
  status: number;
  /** Only of an answer without errors. */
  data: Data;
  /** The first error's message. */
  error?: string;
}

/** A back end with its own signing key, asked as the app asks it: with the app's own texts. */
export async function startTestBackend(options: Partial<BackendOptions> = {}) {
  const stateFolder = mkdtempSync(join(tmpdir(), 'tolvenrik-'));
  const backend = await startBackend({ port: 0, stateFolder, ...options });

  const post = (path: string, body: object, token?: string) =>
    fetch(backend.url + path, {
      method: 'POST',
      headers: token ? { Authorization: `Bearer ${token}` } : {},
      body: JSON.stringify(body),
    });

  /** A request to the control room. */
  const control = async (path: string, body?: object) => {
    const answer = body ? await post(`/dev/${path}`, body) : await fetch(`${backend.url}/dev/${path}`);
    return answer.json();
  };

  const askWith =
    (token?: string) =>
    async <Text extends string>(
      query: KnownText<Text> & Text,
      variables?: OperationOf<Text>['variables'],
    ): Promise<Answer<OperationOf<Text>['data']>> => {
      const answer = await post('/graphql', { query, variables }, token);
      const { data, errors } = await answer.json();
      return { status: answer.status, data: data && completeAnswer(data), error: errors?.[0]?.message };
    };

  return {
    ...backend,
    stateFolder,
    post,
    control,
    askWith,
    async signIn(email: string, role?: string) {
      const { user, tokens } = await control('session', { email, role });
      return {
        user: user as { id: string; email: string; profileId: string },
        token: tokens.accessToken as string,
        ask: askWith(tokens.accessToken),
      };
    },
  };
}

export type TestBackend = Awaited<ReturnType<typeof startTestBackend>>;
