import type { CodegenConfig } from '@graphql-codegen/cli';

/** Types for the resolvers, so that an answer that breaks the contract doesn't compile. */
const config = {
  schema: 'backend/schema.graphql',
  generates: {
    'backend/graphql/resolvers.generated.ts': {
      plugins: ['typescript', 'typescript-resolvers'],
      config: {
        contextType: './context#RequestContext',
        useTypeImports: true,
        enumType: 'string-literal',
        maybeValue: 'T | null | undefined',
      },
    },
  },
} satisfies CodegenConfig;

export default config;
