import {
  type DocumentNode,
  execute,
  GraphQLError,
  getNamedType,
  isObjectType,
  Kind,
  parse,
  specifiedRules,
  type ValidationRule,
  validate,
} from 'graphql';
import type { FaultList } from '../control/faults';
import { excerptOf, type RequestLog } from '../control/requestLog';
import { type Handler, HttpError, readJson, sendJson } from '../http/exchange';
import type { RequestContext } from './context';
import { findEmptyValue } from './leastFriendly';
import { UNAUTHORIZED } from './refusals';
import { schema } from './schema';

/** The app's largest text has about 200. To check one takes much longer the larger it is. */
const MAX_TOKENS = 1000;
/** At the top of one request. Each may be a long list, and the app asks for one at a time. */
const MAX_FIELDS = 5;

/** Lists within fragments, each under many names, would make an answer that fills the memory. */
const noOtherNames: ValidationRule = (context) => ({
  Field({ alias }) {
    if (alias) context.reportError(new GraphQLError(`"${alias.value}": a field goes by its own name here.`));
  },
});

export interface EndpointOptions {
  /** Answers null for a token that is forged, has expired or names nobody. */
  contextFor(
    token: string | null,
    client: Pick<RequestContext, 'origin' | 'clientAddress' | 'sessionProfileId'>,
  ): RequestContext | null;
  faults: FaultList;
  log: RequestLog;
}

export function serveGraphql({ contextFor, faults, log }: EndpointOptions): Handler {
  return async ({ request, response, url }) => {
    if (request.method !== 'POST') {
      response.writeHead(405, { Allow: 'POST' }).end();
      return;
    }
    const { query, variables = null } = await readJson(request);
    if (typeof query !== 'string') throw new HttpError(400, 'The "query" is missing.');
    if (typeof variables !== 'object' || Array.isArray(variables)) {
      throw new HttpError(400, 'The "variables" must be an object.');
    }
    const operation = readOperation(query);
    if (operation instanceof Error) {
      sendJson(response, { errors: [operation] }, 400);
      return;
    }
    const entry = log.add(operation.name, variables);

    const fault = faults.take([operation.name, operation.rootField]);
    if (fault && (await fault.strike(response))) return;
    if (fault?.refuse && canSayNo(operation.rootField)) {
      sendJson(response, { data: refusedAnswer(operation.document, fault.refuse) });
      return;
    }
    const failure = fault?.error ?? fault?.refuse;
    if (failure) {
      sendJson(response, { data: null, errors: [{ message: failure }] });
      return;
    }

    const token = request.headers.authorization?.replace(/^Bearer /, '') ?? null;
    const contextValue = contextFor(token, {
      origin: url.origin,
      clientAddress: request.socket.remoteAddress ?? '',
      sessionProfileId: request.headers['x-profile-id']?.toString(),
    });
    const { data, errors } = contextValue
      ? await answer(operation.document, variables, contextValue)
      : { errors: [{ message: UNAUTHORIZED }] };
    const [error] = errors ?? [];
    if (error) entry.error = excerptOf(error.message);
    if (await fault?.losesAnswer(response)) return;
    sendJson(response, { data, errors }, error?.message === UNAUTHORIZED ? 401 : 200);
  };
}

/** An operation goes by its own name or, when it has none, by that of the first field it asks for. */
function readOperation(query: string) {
  let document: DocumentNode;
  try {
    document = parse(query, { maxTokens: MAX_TOKENS });
  } catch (error) {
    return error as GraphQLError;
  }
  for (const definition of document.definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    const { selections } = definition.selectionSet;
    // A fragment could hold any number of them.
    if (selections.length > MAX_FIELDS || selections.some(({ kind }) => kind !== Kind.FIELD)) {
      return new GraphQLError(`One request can ask for ${MAX_FIELDS} things, each by its name.`);
    }
    const [field] = selections;
    const rootField = field?.kind === Kind.FIELD ? field.name.value : '';
    return { document, rootField, name: definition.name?.value ?? rootField };
  }
  return new GraphQLError('The document holds no operation.');
}

async function answer(document: DocumentNode, variables: object | null, contextValue: RequestContext) {
  const faults = validate(schema, document, [...specifiedRules, noOtherNames]);
  if (faults.length > 0) return { errors: faults };
  const emptyValue = findEmptyValue(schema, document, variables ?? {});
  if (emptyValue) return { errors: [new GraphQLError(`"${emptyValue}" is empty: it is left out then.`)] };
  const { data, errors } = await execute({
    schema,
    document,
    variableValues: { ...variables },
    contextValue,
  });
  return { data, errors: errors?.map(withoutInternals) };
}

/** What isn't a refusal is a fault of ours: it belongs in the log, and its words are nobody's business. */
function withoutInternals(error: GraphQLError): GraphQLError {
  const { originalError } = error;
  if (!originalError || originalError instanceof GraphQLError) return error;
  console.error(originalError);
  return new GraphQLError('Something went wrong. Please try again.', { path: error.path });
}

/** Some answers are the very thing that was asked for, without `success`: these can only be refused with an error. */
function canSayNo(rootField: string): boolean {
  const fields = { ...schema.getQueryType()?.getFields(), ...schema.getMutationType()?.getFields() };
  const type = getNamedType(fields[rootField]?.type);
  return isObjectType(type) && 'success' in type.getFields();
}

/** `success` false with a message, and nothing in all the other fields that were asked for. */
function refusedAnswer(document: DocumentNode, message: string) {
  const answer: Record<string, unknown> = {};
  for (const definition of document.definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    for (const field of definition.selectionSet.selections) {
      if (field.kind !== Kind.FIELD) continue;
      const names = field.selectionSet?.selections.flatMap((inner) =>
        inner.kind === Kind.FIELD ? [inner.name.value] : [],
      );
      const record = Object.fromEntries((names ?? []).map((name) => [name, null]));
      answer[field.name.value] = { ...record, success: false, message };
    }
  }
  return answer;
}
