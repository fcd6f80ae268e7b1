/**
 * Files of ours are remembered by their path, because each client reaches us under an address of its own: a phone
 * can't open what "localhost" is to the browser.
 */
export function pathOfAddress(address: string, origin: string): string {
  return address.startsWith(`${origin}/`) ? address.slice(origin.length) : address;
}

export function addressOf(file: string | null, origin: string): string | null {
  return file?.startsWith('/') ? origin + file : file;
}
