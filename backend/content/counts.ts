/** How many likes or comments each thing has. */
export function countByContent(rows: Iterable<{ contentId: string }>): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { contentId } of rows) counts.set(contentId, (counts.get(contentId) ?? 0) + 1);
  return counts;
}
