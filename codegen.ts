import type { CodegenConfig } from '@graphql-codegen/cli';

const config: CodegenConfig = {
  schema: 'backend/*/schema.graphql',
  ignoreNoDocuments: true,
  generates: {
    // What the app asks for and gets, from the GraphQL texts in the features' documents.ts.
    'src/core/api/operations.generated.ts': {
      documents: 'src/**/documents.ts',
      plugins: ['typescript-operations', './scripts/operationTable.js'],
      config: {
        typesPrefix: 'Api',
        enumType: 'string-literal',
        skipTypename: true,
        arrayInputCoercion: false,
        strictScalars: true,
        scalars: { ID: 'string' },
      },
    },
    // What the resolvers take and answer, so that an answer that breaks the contract doesn't compile.
    'backend/graphql/resolvers.generated.ts': {
      plugins: ['typescript', 'typescript-resolvers'],
      config: {
        contextType: './context#RequestContext',
        useTypeImports: true,
        enumsAsTypes: true,
        enumType: 'string-literal',
        defaultScalarType: 'unknown',
        maybeValue: 'T | null | undefined',
        scalars: { ID: { input: 'string', output: 'string' } },
      },
    },
  },
};

export default config;
