// What other servers may do, ours does always, so that the app can't come to rely on more.
import {
  type DocumentNode,
  defaultFieldResolver,
  type GraphQLInputType,
  type GraphQLSchema,
  getNullableType,
  isInputObjectType,
  isInputType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
  Kind,
  typeFromAST,
} from 'graphql';
import type { RequestContext } from './context';

const isEmpty = (value: unknown) => value === '' || (Array.isArray(value) && value.length === 0);

/** A record of which there is nothing to tell: no text, no item, no number but 0. */
const holdsNothing = (value: unknown) =>
  typeof value === 'object' &&
  Object.values(value ?? {}).every((held) => held == null || held === 0 || isEmpty(held));

const isOwnId = (id: unknown, { sessionProfileId }: RequestContext) => id === sessionProfileId;

/** What is left out although there is something to tell, as the app can know it from elsewhere. */
const LEFT_OUT: Partial<Record<string, (value: unknown, context: RequestContext) => boolean>> = {
  'Profile.profileId': isOwnId,
  'CommentReply.profileId': isOwnId,
  'PlaySongItem.isBookmarked': () => true,
};

/** Here null has a meaning of its own: that nobody knows. */
const ALWAYS_TOLD = ['Query.contentLikers'];

/**
 * Empty texts and lists are told as null, and so are 0 and false where the schema promises a value, and records with
 * nothing in them where it doesn't. Only ids and promised records are always there.
 */
export function leaveOutWhatIsEmpty(schema: GraphQLSchema): void {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__')) continue;
    for (const field of Object.values(type.getFields())) {
      const place = `${type.name}.${field.name}`;
      const inner = getNullableType(field.type);
      const isPromised = isNonNullType(field.type);
      const isValue = isLeafType(inner) || isListType(inner);
      if (field.name === 'id' || ALWAYS_TOLD.includes(place) || (isPromised && !isValue)) continue;
      const resolve = field.resolve ?? defaultFieldResolver;
      const isNothing = (value: unknown) =>
        isValue ? isEmpty(value) || (isPromised && !value) : holdsNothing(value);
      field.type = inner;
      field.resolve = (source, variables, context, info) => {
        const told = (value: unknown) =>
          isNothing(value) || LEFT_OUT[place]?.(value, context) ? null : value;
        const value = resolve(source, variables, context, info);
        return value instanceof Promise ? value.then(told) : told(value);
      };
    }
  }
}

/**
 * The name of a value that should have been left out: null anywhere, and an empty text or list in what may be missing.
 * The fields of what exists already can be emptied.
 */
export function findEmptyValue(
  schema: GraphQLSchema,
  document: DocumentNode,
  variables: object,
): string | undefined {
  for (const definition of document.definitions) {
    if (definition.kind !== Kind.OPERATION_DEFINITION) continue;
    for (const { variable, type: node } of definition.variableDefinitions ?? []) {
      const type = typeFromAST(schema, node as never);
      const name = variable.name.value;
      const found = isInputType(type) && emptyValueIn(name, (variables as Fields)[name], type, true);
      if (found) return found;
    }
  }
}

type Fields = Record<string, unknown>;

function emptyValueIn(
  name: string,
  value: unknown,
  type: GraphQLInputType,
  isNew: boolean,
): string | undefined {
  if (value === undefined) return;
  if (value === null || (isNew && isEmpty(value) && !isNonNullType(type))) return name;
  const inner = getNullableType(type);
  if (isListType(inner) && Array.isArray(value)) {
    return firstFound(value, (item) => emptyValueIn(name, item, inner.ofType, isNew));
  }
  if (isInputObjectType(inner)) {
    // The set-ups send the same fields again and again: they, too, change what is there.
    const isNewThing = isNew && !/^Update|SetupInput$|SetUpInput$/.test(inner.name);
    return firstFound(Object.values(inner.getFields()), (field) =>
      emptyValueIn(field.name, (value as Fields)[field.name], field.type, isNewThing),
    );
  }
}

function firstFound<Item>(items: Item[], find: (item: Item) => string | undefined): string | undefined {
  for (const item of items) {
    const found = find(item);
    if (found) return found;
  }
}
