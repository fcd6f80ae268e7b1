import { once } from 'node:events';
import { type IncomingMessage, type ServerResponse, STATUS_CODES } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { HttpError, sendJson } from '../http/exchange';

/** What shall go wrong with the next calls of an operation, as tests and people order it. */
export interface FaultOrder {
  /** An operation's name, "*" for every one, or a call to the document database, such as "Listen chats". */
  operation: string;
  times: number;
  delayMs?: number;
  /** No answer at all: the connection breaks, before anything is done or, with "answer", when all is done. */
  drop?: true | 'answer';
  /** The message of a GraphQL error. */
  error?: string;
  /** The message of an answer whose `success` is false. */
  refuse?: string;
  /** An HTTP status. */
  status?: number;
}

/** Players and listeners call when it suits them. "*" leaves them alone, or they would take what others were meant to get. */
const UNASKED = /^(?:Stream$|Listen |Write )/;
const NOT_OF_GRAPHQL = /^(?:Upload|Stream|PlaceAutocomplete|PlaceDetails)$/;
const DOCUMENT_CALLS = '"Listen" or "Write" with "chats", "messages" or "notifications"';
const OF_DOCUMENTS = /^(?:Listen|Write) (?:chats|messages|notifications)$/;

export class FaultList {
  readonly #orders: FaultOrder[] = [];

  get active(): readonly FaultOrder[] {
    return this.#orders;
  }

  add(order: Record<string, unknown>): FaultOrder {
    const checked = checkOrder(order);
    this.#orders.push(checked);
    return checked;
  }

  clear() {
    this.#orders.length = 0;
  }

  /** The fault that strikes this call, if any. Several for one operation strike one after the other. */
  take(names: string[]): Fault | null {
    const isOfItsOwn = names.some((name) => UNASKED.test(name));
    const order = this.#orders.find(({ operation }) =>
      operation === '*' ? !isOfItsOwn : names.includes(operation),
    );
    if (!order) return null;
    order.times -= 1;
    if (order.times === 0) this.#orders.splice(this.#orders.indexOf(order), 1);
    return new Fault(order);
  }
}

export class Fault {
  readonly error?: string;
  readonly refuse?: string;
  readonly #order: FaultOrder;

  constructor(order: FaultOrder) {
    this.#order = order;
    this.error = order.error;
    this.refuse = order.refuse;
  }

  /** Does what any kind of request can suffer. True when the request has had its answer, or never gets one. */
  async strike(response: ServerResponse): Promise<boolean> {
    const { delayMs, drop, status } = this.#order;
    if (delayMs) await pause(delayMs);
    if (drop === true) {
      await breakOff(response);
      return true;
    }
    if (status) {
      sendJson(response, { errors: [{ message: this.error ?? STATUS_CODES[status] }] }, status);
      return true;
    }
    return false;
  }

  /** What was asked for is done. True when nobody gets to know. */
  async losesAnswer(response: ServerResponse): Promise<boolean> {
    if (this.#order.drop !== 'answer') return false;
    await breakOff(response);
    return true;
  }
}

const isBrowser = ({ headers }: IncomingMessage) => /^Mozilla/.test(headers['user-agent'] ?? '');

async function breakOff(response: ServerResponse): Promise<void> {
  // A browser silently repeats a request whose connection broke before any answer began; a phone must not. What isn't
  // read of the request would make the system take back that beginning.
  const { req: request } = response;
  if (!request.complete) await Promise.race([once(request.resume(), 'end'), once(request, 'close')]);
  if (isBrowser(request)) response.writeHead(200, { 'Content-Length': 1 }).flushHeaders();
  response.destroy();
}

function checkOrder({ operation, times = 1, ...rest }: Record<string, unknown>): FaultOrder {
  const { delayMs, drop, error, refuse, status, ...unknown } = rest;
  const isCount = (value: unknown): value is number => Number.isInteger(value) && Number(value) > 0;
  const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
  if (!isText(operation)) throw new HttpError(400, 'Say which "operation" shall fail, or "*".');
  if (!isCount(times)) throw new HttpError(400, '"times" must be a whole number above 0.');
  const [name] = Object.keys(unknown);
  if (name) throw new HttpError(400, `There is no fault called "${name}".`);
  const order: FaultOrder = { operation, times };
  if (delayMs !== undefined) {
    if (!isCount(delayMs)) throw new HttpError(400, '"delayMs" must be a whole number above 0.');
    order.delayMs = delayMs;
  }
  if (status !== undefined) {
    if (!isCount(status) || !STATUS_CODES[status])
      throw new HttpError(400, '"status" must be an HTTP status.');
    order.status = status;
  }
  if (drop === 'answer' && NOT_OF_GRAPHQL.test(operation)) {
    throw new HttpError(400, 'Only operations of GraphQL can lose their answer alone.');
  }
  if (drop === true || drop === 'answer') order.drop = drop;
  else if (drop) throw new HttpError(400, '"drop" must be true or "answer".');
  if (error) order.error = isText(error) ? error : 'Something went wrong.';
  if (refuse) order.refuse = isText(refuse) ? refuse : 'This is not possible right now.';
  if (/^(?:Listen|Write)\b/.test(operation) && !(OF_DOCUMENTS.test(operation) && order.refuse)) {
    throw new HttpError(400, `Of the document database, only ${DOCUMENT_CALLS} can fail, with "refuse".`);
  }
  return order;
}
