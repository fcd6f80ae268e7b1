import {
  buildSchema,
  type GraphQLInputType,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
} from 'graphql';
import { readSchemaText } from './graphql/schemaText';

/** Under these names a change says for which of the caller's profiles it is made. */
const ACTING_PROFILE = /^(?:profileId|artistId|fanId|fanProfileId|b2bProfileId)$/;

export interface Samples {
  /** Wherever a change is made for a profile. */
  profileId: string;
  /** For a text, number or id of this name. */
  valueOf(name: string, type: 'String' | 'Int' | 'Float' | 'ID'): string | number | undefined;
  /** Whether a text or number that may be missing is sent. */
  sends?(name: string): boolean;
}

/** Every change that the schema knows, as a text that takes all its arguments, for tests that hold for each. */
export const allMutations = Object.values(
  buildSchema(readSchemaText()).getMutationType()?.getFields() ?? {},
).map(({ name, args, type }) => {
  const names = args.flatMap((argument) => {
    const inner = getNamedType(argument.type);
    return [argument.name, ...(isInputObjectType(inner) ? Object.keys(inner.getFields()) : [])];
  });
  const declared = args.map((argument) => `$${argument.name}: ${argument.type}`).join(', ');
  const passed = args.map((argument) => `${argument.name}: $${argument.name}`).join(', ');
  const selection = 'getFields' in getNamedType(type) ? '{ __typename }' : '';
  return {
    name,
    isForProfile: names.some((field) => ACTING_PROFILE.test(field)),
    query: `mutation${declared && `(${declared})`} { ${name}${passed && `(${passed})`} ${selection} }`,
    values: args.flatMap((argument) => valuesIn(argument.name, argument.type)),
    variablesOf: (samples: Samples) =>
      Object.fromEntries(
        args.map((argument) => [argument.name, sample(argument.name, argument.type, samples)]),
      ),
  };
});

/** Something that fits the type. */
function sample(name: string, type: GraphQLInputType, samples: Samples): unknown {
  if (isNonNullType(type)) return sample(name, type.ofType, samples);
  if (isListType(type)) return [sample(name, type.ofType, samples)];
  if (isEnumType(type)) return type.getValues()[0]?.name;
  if (isInputObjectType(type)) {
    const fields = Object.values(type.getFields()).filter(
      ({ name, type }) => isNonNullType(type) || !samples.sends || valuesIn(name, type).some(samples.sends),
    );
    return Object.fromEntries(fields.map((field) => [field.name, sample(field.name, field.type, samples)]));
  }
  if (ACTING_PROFILE.test(name)) return samples.profileId;
  const { name: kind } = type;
  return kind === 'Boolean' ? true : samples.valueOf(name, kind as 'String' | 'Int' | 'Float' | 'ID');
}

/** The names of all texts and numbers in it. */
function valuesIn(name: string, type: GraphQLInputType): string[] {
  const inner = getNamedType(type);
  if (isInputObjectType(inner)) {
    return Object.values(inner.getFields()).flatMap((field) => valuesIn(field.name, field.type));
  }
  return ['String', 'Int', 'Float'].includes(inner.name) ? [name] : [];
}
