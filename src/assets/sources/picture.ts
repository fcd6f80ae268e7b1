export interface Picture {
  /** Where it goes, below src/assets/. The ending says the format. */
  file: string;
  /** In points; drawn `scale` times as large. */
  width: number;
  height: number;
  scale: number;
  /** What stands inside the <svg>. */
  drawing: string;
}
