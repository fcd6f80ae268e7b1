import { da } from './da';
import { en } from './en';
import type { Locale } from './locale';

/** Records of records whose leaves are texts. */
export interface TextTree {
  readonly [name: string]: string | TextTree;
}

export const dictionaries: Record<Locale, TextTree> = { en, da };

/** Every text of a tree with its full key. */
export function listTexts(tree: TextTree, path = ''): [key: string, text: string][] {
  return Object.entries(tree).flatMap(([name, node]): [string, string][] =>
    typeof node === 'string' ? [[path + name, node]] : listTexts(node, `${path}${name}.`),
  );
}
