// A plugin of the type generator: lists which fields always hold something, and of what type, by which `graphqlRequest`
// completes the answers of a server that leaves them empty.
const { getNamedType, isLeafType, isNonNullType, isObjectType, isUnionType } = require('graphql');

const holdsAlways = ({ type }) => isNonNullType(type) || !isLeafType(getNamedType(type));

function fieldsOf(type) {
  if (isUnionType(type)) return Object.assign({}, ...type.getTypes().map(fieldsOf));
  const fields = Object.values(type.getFields()).filter(holdsAlways);
  return Object.fromEntries(fields.map(({ name, type }) => [name, String(type)]));
}

module.exports.plugin = (schema) => {
  const roots = [schema.getQueryType(), schema.getMutationType()];
  const table = { data: Object.assign({}, ...roots.map(fieldsOf)) };
  for (const type of Object.values(schema.getTypeMap())) {
    const isRecord = (isObjectType(type) && !roots.includes(type)) || isUnionType(type);
    if (isRecord && !type.name.startsWith('__')) table[type.name] = fieldsOf(type);
  }
  return `export const ANSWER_FIELDS: Record<string, Record<string, string>> = ${JSON.stringify(table, null, 1)};`;
};
