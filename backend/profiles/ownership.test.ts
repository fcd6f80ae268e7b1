import {
  buildSchema,
  type GraphQLInputType,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
} from 'graphql';
import { readSchemaText } from '../graphql/schemaText';
import { startTestBackend, type TestBackend } from '../testBackend';

/** Under these names a change says for which of the caller's profiles it is made. */
const ACTING_PROFILE = /^(?:profileId|artistId|fanId|fanProfileId|b2bProfileId)$/;

const schema = buildSchema(readSchemaText());
const mutations = Object.values(schema.getMutationType()?.getFields() ?? {}).map(({ name, args, type }) => {
  const names = args.flatMap((argument) => {
    const inner = getNamedType(argument.type);
    return [argument.name, ...(isInputObjectType(inner) ? Object.keys(inner.getFields()) : [])];
  });
  return { name, args, type, isForProfile: names.some((field) => ACTING_PROFILE.test(field)) };
});

/** Something that fits the type, with this id wherever a profile is meant. */
function sample(name: string, type: GraphQLInputType, id: string): unknown {
  if (isNonNullType(type)) return sample(name, type.ofType, id);
  if (isListType(type)) return [];
  if (isEnumType(type)) return type.getValues()[0]?.name;
  if (isInputObjectType(type)) {
    const fields = Object.values(type.getFields());
    return Object.fromEntries(fields.map((field) => [field.name, sample(field.name, field.type, id)]));
  }
  if (ACTING_PROFILE.test(name)) return id;
  const samples: Record<string, unknown> = { Int: 1, Float: 1, Boolean: true };
  return samples[String(type)] ?? 'image/png';
}

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

test.each(mutations.filter(({ isForProfile }) => isForProfile))(
  '$name does nothing in the name of somebody else',
  async ({ name, args, type }) => {
    const maren = await backend.signIn('maren@artist.test');
    const brandon = await backend.signIn('brandon@fan.test');
    const declared = args.map((argument) => `$${argument.name}: ${argument.type}`).join(', ');
    const passed = args.map((argument) => `${argument.name}: $${argument.name}`).join(', ');
    const selection = 'getFields' in getNamedType(type) ? '{ __typename }' : '';
    const query = `mutation (${declared}) { ${name}(${passed}) ${selection} }`;
    const variables = Object.fromEntries(
      args.map((argument) => [argument.name, sample(argument.name, argument.type, maren.user.profileId)]),
    );
    const { errors } = await (await backend.post('/graphql', { query, variables }, brandon.token)).json();
    expect(errors?.[0]?.message).toMatch(/^This profile belongs to somebody else\.|doesn't know \w+ yet/);
  },
);
