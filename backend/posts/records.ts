import type { Content } from '../content/records';

export interface Post extends Content {
  text: string;
  /** Pictures: keys in our store, or addresses. */
  images: string[];
}
