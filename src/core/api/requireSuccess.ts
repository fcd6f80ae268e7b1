import { AppError, UNEXPLAINED_MESSAGE } from './appError';

interface Answer {
  success?: boolean | null;
  message?: string | null;
}

/**
 * Some operations tell a refusal in their answer instead of failing: `await save(input).then(requireSuccess)`.
 * An answer that says nothing about success is one.
 */
export function requireSuccess<Given extends Answer>(answer: Given): Given {
  if (answer.success === false) {
    throw new AppError({ message: answer.message || UNEXPLAINED_MESSAGE, code: 'REFUSED' });
  }
  return answer;
}

/** The same where the answer holds what has been made: without it, nothing has. */
export function requireRecord<Data>(answer: Answer & { data: Data | null }): Data {
  const { data } = requireSuccess(answer);
  if (!data) throw new AppError({ message: '', code: 'NO_RECORD' });
  return data;
}
