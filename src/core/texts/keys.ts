import type { en } from './en';

type Dictionary = typeof en;

/** For another language: the same keys with texts of its own. */
export type Translated<Tree = Dictionary> = {
  [Name in keyof Tree]: Tree[Name] extends string ? string : Translated<Tree[Name]>;
};

/** The dotted paths below a record that end in a text. For one of several records: the paths they share. */
type TextPath<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string ? Name : `${Name}.${TextPath<Tree[Name]>}`;
}[keyof Tree & string];

/** The dotted paths below a record that end in another record. */
type GroupPath<Tree> = {
  [Name in keyof Tree & string]: Tree[Name] extends string
    ? never
    : Name | `${Name}.${GroupPath<Tree[Name]>}`;
}[keyof Tree & string];

type GroupAt<Tree, Path extends string> = Path extends ''
  ? Tree
  : Path extends `${infer Name}.${infer Rest}`
    ? GroupAt<Tree[Name & keyof Tree], Rest>
    : Tree[Path & keyof Tree];

/** What `useTranslation` takes: "Chats", or a path into it such as "Chats.thread". */
export type Namespace = GroupPath<Dictionary>;

/** The keys that a translation function of this namespace knows; without a namespace, all full keys. */
export type TranslationKey<N extends Namespace | '' = ''> = TextPath<GroupAt<Dictionary, N>>;

/** A key whose last part comes from the server: a known group and any name, such as `statuses.${status}`. */
export type OpenTranslationKey<N extends Namespace | '' = ''> = [GroupPath<GroupAt<Dictionary, N>>] extends [
  never,
]
  ? string
  : `${GroupPath<GroupAt<Dictionary, N>>}.${string}`;
