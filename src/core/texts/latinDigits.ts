/** Keyboards in Arabic and Persian have digits of their own, and a decimal sign: they count as the usual ones. */
export const latinDigits = (typed: string): string =>
  typed
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 15))
    .replaceAll('\u066b', '.');
