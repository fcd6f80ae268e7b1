import { RequestError } from './errors';
import type { StructuredQuery } from './query';
import type { Transform } from './store';
import type { Fields, Value } from './values';

/** What clients send, checked where it enters: a document that can't be read would stop everybody who listens to it. */

/** The real service has the same limit. */
const MAX_DEPTH = 20;

export interface WriteMessage {
  update?: { name: string; fields?: Fields };
  delete?: string;
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: ({ fieldPath: string } & Omit<Transform, 'field'>)[];
  currentDocument?: { exists?: boolean };
}

type Json = Record<string, unknown>;

const isText = (value: unknown) => typeof value === 'string';
const isRecord = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The kinds of value, and what each can hold. Lists and maps hold further ones. */
const CONTENTS: Record<string, (content: unknown, depth: number) => boolean> = {
  nullValue: (content) => content === null || content === 'NULL_VALUE',
  booleanValue: (content) => typeof content === 'boolean',
  integerValue: (content) => /^-?\d{1,19}$/.test(String(content)),
  doubleValue: (content) => typeof content === 'number' || /^(?:NaN|-?Infinity|-0)$/.test(String(content)),
  timestampValue: (content) => isText(content) && !Number.isNaN(Date.parse(String(content))),
  stringValue: isText,
  bytesValue: isText,
  referenceValue: isText,
  geoPointValue: isRecord,
  arrayValue(content, depth) {
    for (const value of listIn(content, 'values')) checkValue(value, depth);
    return true;
  },
  mapValue(content, depth) {
    checkFields(recordOf(content).fields, depth);
    return true;
  },
};

export function checkValue(value: unknown, depth = 0): asserts value is Value {
  const [[kind, content] = ['nothing', null], ...more] = Object.entries(recordOf(value));
  const isKnown = Object.hasOwn(CONTENTS, kind) && more.length === 0 && depth <= MAX_DEPTH;
  if (!isKnown || !CONTENTS[kind]?.(content, depth + 1)) throw invalid(`This is no value: ${kind}`);
}

export function checkFields(fields: unknown = {}, depth = 0): asserts fields is Fields | undefined {
  for (const value of Object.values(recordOf(fields))) checkValue(value, depth);
}

export function checkWrite(write: unknown): asserts write is WriteMessage {
  const { update, updateMask = {} } = recordOf(write);
  if (update === undefined) textIn(write, 'delete');
  else checkFields(recordOf(update).fields);
  if (!listIn(updateMask, 'fieldPaths').every(isText)) throw invalid('A field is named by a text');
  for (const transform of listIn(write, 'updateTransforms')) {
    textIn(transform, 'fieldPath');
    const { increment, appendMissingElements, removeAllFromArray } = recordOf(transform);
    if (increment !== undefined) checkValue(increment);
    for (const list of [appendMissingElements, removeAllFromArray]) {
      if (list !== undefined) for (const value of listIn(list, 'values')) checkValue(value);
    }
  }
}

export function checkQuery(query: unknown): asserts query is StructuredQuery {
  const { where, startAt, endAt, limit } = recordOf(query);
  const [source] = listIn(query, 'from');
  textIn(source, 'collectionId');
  if (where !== undefined) checkFilter(where);
  for (const order of listIn(query, 'orderBy')) textIn(recordOf(order).field, 'fieldPath');
  for (const cursor of [startAt, endAt]) {
    if (cursor !== undefined) for (const value of listIn(cursor, 'values')) checkValue(value);
  }
  if (limit !== undefined && !(Number.isInteger(limit) && Number(limit) >= 0)) throw invalid('Bad limit');
}

function checkFilter(filter: unknown, depth = 0) {
  const { compositeFilter, unaryFilter, fieldFilter } = recordOf(filter);
  if (depth > MAX_DEPTH) throw invalid('This query is too deep');
  if (compositeFilter) {
    for (const inner of listIn(compositeFilter, 'filters')) checkFilter(inner, depth + 1);
    return;
  }
  const { op, field, value } = recordOf(fieldFilter ?? unaryFilter);
  if (!isText(op)) throw invalid('A filter needs an operator');
  textIn(field, 'fieldPath');
  if (fieldFilter) checkValue(value);
}

export function recordOf(value: unknown): Json {
  if (isRecord(value)) return value;
  throw invalid('A part of this request is missing');
}

/** An empty list is left out by clients. */
export function listIn(value: unknown, name: string): unknown[] {
  const { [name]: list = [] } = recordOf(value);
  if (Array.isArray(list)) return list;
  throw invalid(`"${name}" must be a list`);
}

export function textIn(value: unknown, name: string): string {
  const { [name]: text } = recordOf(value);
  if (typeof text === 'string') return text;
  throw invalid(`"${name}" must be a text`);
}

function invalid(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', message);
}
