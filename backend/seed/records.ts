import type { Age } from './moments';

export interface SeededContent {
  /** The artist's username. */
  by: string;
  age: Age;
  isExclusive?: boolean;
  talk?: Talk[];
  /** Artists who like it; fans do by themselves. */
  likedBy?: string[];
  /** Every fan likes it. */
  isFavourite?: boolean;
}

/** Who says what, and what is answered. */
export type Talk = [username: string, text: string, ...replies: [username: string, text: string][]];
