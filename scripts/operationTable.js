// A plugin of the type generator: lists the operations by name, by which `graphqlRequest` finds the types of a text.
const { concatAST, Kind } = require('graphql');

const KINDS = { query: 'Query', mutation: 'Mutation' };

module.exports.plugin = (_schema, documents, { typesPrefix = '' }) => {
  const { definitions } = concatAST(documents.map(({ document }) => document));
  const rows = definitions
    .filter(({ kind }) => kind === Kind.OPERATION_DEFINITION)
    .map(({ name, operation }) => {
      const type = `${typesPrefix}${name.value}${KINDS[operation]}`;
      return `  ${name.value}: { data: ${type}; variables: ${type}Variables };`;
    });
  return ['export interface ApiOperations {', ...rows.sort(), '}'].join('\n');
};
