import type { ApiOperations } from './operations.generated';

type Before<Text extends string, Mark extends string> = Text extends `${infer Head}${Mark}${string}`
  ? Head
  : Text;
/** "GetProfile" of `query GetProfile($profileId: ID!) { …`. */
type NameOf<Text extends string> = Text extends
  | `${string}query ${infer Rest}`
  | `${string}mutation ${infer Rest}`
  ? Before<Before<Rest, '('>, ' '>
  : never;

/** The text itself, or what is wrong with it. */
export type KnownText<Text extends string> = string extends Text
  ? 'A text with a fragment in it begins with <const>/* GraphQL */'
  : NameOf<Text> extends keyof ApiOperations
    ? Text
    : 'This operation has no types yet: npm run generate';
export type OperationOf<Text extends string> =
  NameOf<Text> extends keyof ApiOperations
    ? ApiOperations[NameOf<Text>]
    : { data: never; variables: Record<string, never> };
/** Variables may be left out where none is required. */
export type Arguments<Variables, Option> =
  Record<string, never> extends Variables
    ? [variables?: Variables, option?: Option]
    : [variables: Variables, option?: Option];
