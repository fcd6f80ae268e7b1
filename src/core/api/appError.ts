export const UNAUTHORIZED_ERROR_MESSAGE = 'Unauthorized';
export const NOT_AUTHORIZED_ACTION_MESSAGE = 'You are not authorized to perform this action.';

export const GENERAL_ERROR_MESSAGE = 'Something went wrong. Please try again.';

/** Where the server gives no reason. Screens that have words of their own show those: `explain`. */
export const UNEXPLAINED_MESSAGE = 'Unable to complete the request.';

export const API_ERROR_CODES = {
  NETWORK: 'NETWORK_ERROR',
  TIMEOUT: 'TIMEOUT',
  CANCELED: 'CANCELED',
  UNAUTHORIZED: 'UNAUTHORIZED',
} as const;

interface AppErrorFields {
  /** Screens show it as it is. */
  message: string;
  /** One of the app's own codes, or one that the server gave. */
  code: string;
  statusCode?: number;
  details?: unknown;
  raw?: unknown;
}

/** The one kind of error with which a request fails. */
export class AppError extends Error {
  override readonly name = 'AppError';
  readonly code: string;
  readonly statusCode?: number;
  readonly details?: unknown;
  readonly raw?: unknown;

  constructor({ message, code, statusCode, details, raw }: AppErrorFields) {
    super(message);
    this.code = code;
    this.statusCode = statusCode;
    this.details = details;
    this.raw = raw;
  }
}

export const networkError = (raw: unknown) =>
  new AppError({
    message: 'Network error. Please check your connection.',
    code: API_ERROR_CODES.NETWORK,
    raw,
  });

export const timeoutError = () =>
  new AppError({ message: 'Request timed out. Please try again.', code: API_ERROR_CODES.TIMEOUT });

export const canceledError = () =>
  new AppError({ message: 'Request was canceled.', code: API_ERROR_CODES.CANCELED });

/** An HTTP answer with an error status. Servers word it in `errors`, `message` or `error`. */
export function statusError(statusCode: number, body: unknown): AppError {
  if (statusCode === 401) {
    return new AppError({
      message: NOT_AUTHORIZED_ACTION_MESSAGE,
      code: API_ERROR_CODES.UNAUTHORIZED,
      statusCode,
      raw: body,
    });
  }
  const { message, error, code, details } = asRecord(body);
  const first = firstErrorOf(body);
  return new AppError({
    message: first?.message || textOf(message) || textOf(error) || GENERAL_ERROR_MESSAGE,
    code: first?.extensions?.code || textOf(code) || 'API_ERROR',
    statusCode,
    details: asRecord(body).errors ?? details,
    raw: body,
  });
}

export interface ServerError {
  message?: string;
  extensions?: { code?: string };
}

export function firstErrorOf(body: unknown): ServerError | undefined {
  const { errors } = asRecord(body);
  return Array.isArray(errors) ? errors[0] : undefined;
}

export function isUnauthorizedError(error: unknown): boolean {
  const { statusCode, code, message } = asRecord(error);
  return (
    statusCode === 401 ||
    code === API_ERROR_CODES.UNAUTHORIZED ||
    message === UNAUTHORIZED_ERROR_MESSAGE ||
    message === NOT_AUTHORIZED_ACTION_MESSAGE
  );
}

function asRecord(value: unknown): Record<string, unknown> {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);
