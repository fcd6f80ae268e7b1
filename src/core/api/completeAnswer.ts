import { ANSWER_FIELDS } from './answerFields.generated';
import { AppError, UNEXPLAINED_MESSAGE } from './appError';

const NOTHING: Partial<Record<string, unknown>> = { Int: 0, Float: 0, Boolean: false };

/**
 * Servers answer null where there is nothing, also in fields that the types say are always there. Those then hold an
 * empty text, 0, false or an empty list, so that nobody further on has to ask. A whole record can't be made up. Where
 * null has another meaning, as that nobody knows, the schema says that the field may be missing.
 */
export function completeAnswer<Data>(data: Data): Data {
  return complete(data, 'data') as Data;
}

/** `type` is written as in the schema: "[Song!]!". */
function complete(value: unknown, type: string): unknown {
  const isList = type.startsWith('[');
  const name = type.replace(/\W/g, '');
  const fields = ANSWER_FIELDS[name];
  if (value === null || value === undefined) {
    if (!type.endsWith('!')) return null;
    if (isList) return [];
    if (fields) throw incompleteAnswer();
    return NOTHING[name] ?? '';
  }
  if (isList && Array.isArray(value)) {
    return value.filter((item) => item !== null).map((item) => complete(item, name));
  }
  if (!fields || typeof value !== 'object') return value;
  const record = value as Record<string, unknown>;
  for (const [field, content] of Object.entries(record)) {
    const fieldType = fields[field];
    if (fieldType) record[field] = complete(content, fieldType);
  }
  return record;
}

export const incompleteAnswer = () => new AppError({ message: UNEXPLAINED_MESSAGE, code: 'GRAPHQL_ERROR' });
