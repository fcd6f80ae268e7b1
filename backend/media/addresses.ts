/**
 * Records hold the keys of files in our store and not their addresses, because each client reaches us under an
 * address of its own: a phone can't open what "localhost" is to the browser. A file from elsewhere has its address.
 */
export function keyOfAddress(address: string, origin: string): string {
  if (!address.startsWith(`${origin}/`)) return address;
  const [path = ''] = address.slice(origin.length + 1).split('?'); // signed ones go on with their signature
  try {
    return decodeURIComponent(path);
  } catch {
    return address;
  }
}

export function addressOf(file: string | null, origin: string): string | null {
  return file === null || /^https?:/.test(file) ? file : `${origin}/${file}`;
}
