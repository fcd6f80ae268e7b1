/** Not every browser has a sheet for sharing. The others copy. */
export async function shareText(text: string): Promise<'offered' | 'copied'> {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  try {
    await navigator.share({ title: 'Share', text });
  } catch (error) {
    const wasClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!wasClosed) throw error;
  }
  return 'offered';
}
