import { AppError, canceledError, networkError, timeoutError } from './appError';
import { getApiBaseUrl } from './configuration';

interface Question {
  query: string;
  variables?: object;
  token: string | null;
  /** As whom the app is used. The back end checks that it is one of the account's. */
  profileId?: string | null;
  timeoutMs: number;
  signal?: AbortSignal;
}

/** Asks the back end and reads the whole answer, whatever its status, within the time given. */
export async function postGraphql({ query, variables, token, profileId, timeoutMs, signal }: Question) {
  const baseUrl = getApiBaseUrl();
  if (!baseUrl) {
    throw new AppError({
      message: 'API base URL is not configured. Please set API_BASE_URL.',
      code: 'CONFIGURATION_ERROR',
    });
  }

  const controller = new AbortController();
  let reason: AppError | undefined;
  const abort = (error: AppError) => {
    reason ??= error;
    controller.abort();
  };
  const cancel = () => abort(canceledError());
  const timer = setTimeout(() => abort(timeoutError()), timeoutMs);
  if (signal?.aborted) cancel();
  signal?.addEventListener('abort', cancel);

  try {
    const response = await fetch(`${baseUrl}/graphql`, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        ...(token && { Authorization: `Bearer ${token}` }),
        ...(token && profileId && { 'X-Profile-Id': profileId }),
      },
      body: JSON.stringify({ query, variables }),
      signal: controller.signal,
    });
    const text = await response.text();
    // A phone hands over what had come of an answer when it was called off.
    if (reason) throw reason;
    return { ok: response.ok, status: response.status, text };
  } catch (failure) {
    throw reason ?? networkError(failure);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}
