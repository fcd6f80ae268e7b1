import { da } from './da';
import { en } from './en';
import type { Locale } from './locale';

/** Records of records whose leaves are texts. */
export interface TextTree {
  readonly [name: string]: string | TextTree;
}

export const dictionaries: Record<Locale, TextTree> = { en, da };
