import { RequestError } from './errors';
import type { StructuredQuery } from './query';
import { type Fields, MAX_DEPTH, type Value } from './values';

/** What clients send, checked where it enters: a document that can't be read would stop everybody who listens to it. */

/**
 * Writes, fields, elements and names of fields in one batch: the time that it takes grows with their square. The app's
 * largest one, which marks 400 messages as read, has 2000.
 */
const MAX_PARTS = 2500;
/** Filters, values and orders in one query, which is asked again at each change. The app's have a handful. */
const MAX_QUERY_PARTS = 100;
/** Clients know only this form. Another one ends the app of everybody who listens to the document. */
const TIMESTAMP = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(?:\.\d{1,9})?Z$/;

export interface WriteMessage {
  update?: { name: string; fields?: Fields };
  delete?: string;
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: {
    fieldPath: string;
    appendMissingElements?: { values?: Value[] };
    removeAllFromArray?: { values?: Value[] };
  }[];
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
  timestampValue: (content) => isText(content) && isTimestamp(String(content)),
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

function isTimestamp(text: string): boolean {
  const time = TIMESTAMP.test(text) ? Date.parse(text) : Number.NaN;
  // There is no year 0, and a 30th of February would pass for a day in March.
  return text > '0001' && !Number.isNaN(time) && new Date(time).toISOString().startsWith(text.slice(0, 19));
}

export function checkBatch(writes: unknown[]): asserts writes is WriteMessage[] {
  let parts = 0;
  for (const write of writes) {
    checkWrite(write);
    const { update, updateMask, updateTransforms = [] } = write;
    parts += 1 + countValues(update?.fields) + (updateMask?.fieldPaths?.length ?? 0);
    for (const { appendMissingElements: added, removeAllFromArray: removed } of updateTransforms) {
      parts += 1 + countValues(added?.values) + countValues(removed?.values);
    }
  }
  if (parts > MAX_PARTS) throw invalid('These are too many changes at once');
}

/** With those within lists and maps. */
function countValues(values: Fields | Value[] = []): number {
  return Object.values(values).reduce((count: number, value: Value) => {
    const inner =
      'mapValue' in value ? value.mapValue.fields : 'arrayValue' in value ? value.arrayValue.values : [];
    return count + 1 + countValues(inner);
  }, 0);
}

function checkWrite(write: unknown): asserts write is WriteMessage {
  const { update, updateMask = {} } = recordOf(write);
  if (update === undefined) textIn(write, 'delete');
  else {
    textIn(update, 'name');
    checkFields(recordOf(update).fields);
  }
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
  const orders = listIn(query, 'orderBy');
  for (const order of orders) textIn(recordOf(order).field, 'fieldPath');
  let parts = orders.length + (where === undefined ? 0 : checkFilter(where));
  for (const cursor of [startAt, endAt]) {
    if (cursor !== undefined) parts += checkValues(listIn(cursor, 'values'));
  }
  if (parts > MAX_QUERY_PARTS) throw invalid('This query has too many parts');
  if (limit !== undefined && !(Number.isInteger(limit) && Number(limit) >= 0)) throw invalid('Bad limit');
}

/** Answers how many parts it has. */
function checkFilter(filter: unknown, depth = 0): number {
  const [[kind, content] = ['nothing', null], ...more] = Object.entries(recordOf(filter));
  if (more.length > 0 || depth > MAX_DEPTH) throw invalid('A filter is of one kind, and not too deep');
  if (kind === 'compositeFilter') {
    return listIn(content, 'filters').reduce<number>((sum, inner) => sum + checkFilter(inner, depth + 1), 1);
  }
  const { op, field, value } = recordOf(content);
  if (!isText(op)) throw invalid('A filter needs an operator');
  textIn(field, 'fieldPath');
  if (kind === 'unaryFilter') return 1;
  if (kind === 'fieldFilter') return 1 + checkValues([value]);
  throw invalid(`This is no filter: ${kind}`);
}

/** Answers how many they are, with those within lists and maps. */
function checkValues(values: unknown[]): number {
  for (const value of values) checkValue(value);
  return countValues(values as Value[]);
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
