/** 999, "1k", "12.3k", "2.5M": likes, comments, claps and the like. Nothing while the number isn't known. */
export function formatCount(count: number | undefined): string {
  if (count === undefined) return '';
  if (count >= 1_000_000) return `${inShort(count / 1_000_000)}M`;
  return count >= 1000 ? `${inShort(count / 1000)}k` : String(count);
}

const inShort = (quotient: number) => quotient.toFixed(1).replace(/\.0$/, '');
