import type { Content } from '../content/records';

export interface Video extends Content {
  mediaId: string;
  title: string;
  description: string;
  cover: string | null;
}
