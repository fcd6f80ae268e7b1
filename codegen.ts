import type { CodegenConfig } from '@graphql-codegen/cli';
import { readSchemaText } from './backend/graphql/schemaText';
import { withSharedNamesOnly } from './scripts/sharedNames';

const schema = readSchemaText();

const config: CodegenConfig = {
  ignoreNoDocuments: true,
  generates: {
    // What the app asks for and gets, from the GraphQL texts in the features' documents.ts.
    'src/core/api/operations.generated.ts': {
      schema: withSharedNamesOnly(schema),
      documents: 'src/**/documents.ts',
      plugins: ['typescript-operations', './scripts/operationTable.js'],
      config: {
        typesPrefix: 'Api',
        enumType: 'string-literal',
        skipTypename: true,
        arrayInputCoercion: false,
        strictScalars: true,
        // What isn't given is left out: some servers look for nothing when they are asked for null.
        inputMaybeValue: 'T | undefined',
        scalars: { ID: 'string' },
      },
    },
    'src/core/api/answerFields.generated.ts': {
      schema,
      plugins: ['./scripts/answerFields.js'],
    },
    // Apart from the resolvers, whose types know the database and so all records.
    'backend/graphql/enums.generated.ts': {
      schema,
      plugins: ['typescript'],
      config: { onlyEnums: true, enumsAsTypes: true, enumType: 'string-literal' },
    },
    // What the resolvers take and answer, so that an answer that breaks the contract doesn't compile.
    'backend/graphql/resolvers.generated.ts': {
      schema,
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
