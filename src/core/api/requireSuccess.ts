import { AppError, UNEXPLAINED_MESSAGE } from './appError';

interface Answer {
  success?: boolean | null;
  message?: string | null;
}

/**
 * Some operations tell a refusal in their answer instead of failing: `await save(input).then(requireSuccess)`. What
 * doesn't say that it is done isn't.
 */
export function requireSuccess<Given extends Answer>(answer: Given): Given {
  if (!answer.success) throw refusal(answer);
  return answer;
}

/** For operations whose servers may leave it at no error. */
export function requireNoRefusal<Given extends Answer>(answer: Given): Given {
  if (answer.success === false) throw refusal(answer);
  return answer;
}

const refusal = ({ message }: Answer) =>
  new AppError({ message: message || UNEXPLAINED_MESSAGE, code: 'REFUSED' });

/** The same where the answer holds what has been made: without it, nothing has. */
export function requireRecord<Data>(answer: Answer & { data: Data | null }): Data {
  const { data } = requireSuccess(answer);
  if (!data) throw refusal(answer);
  return data;
}
