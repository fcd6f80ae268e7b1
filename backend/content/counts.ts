/** How many likes or comments each thing has. */
export function countByContent(rows: Iterable<{ contentId: string }>): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { contentId } of rows) counts.set(contentId, (counts.get(contentId) ?? 0) + 1);
  return counts;
}

/** Nothing at all for what nobody has liked or commented on. */
export const countsAnswer = (likeCount = 0, commentCount = 0) =>
  likeCount + commentCount > 0 ? { likeCount, commentCount } : null;
