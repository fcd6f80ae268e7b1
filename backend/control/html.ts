/** A piece of a page. Whatever is put into it as text stays text. */
export class Html {
  constructor(readonly source: string) {}
}

type Piece = Html | Html[] | string | number | null | undefined | false;

export function html(texts: TemplateStringsArray, ...pieces: Piece[]): Html {
  return new Html(texts.map((text, index) => text + sourceOf(pieces[index])).join(''));
}

function sourceOf(piece: Piece): string {
  if (piece instanceof Html) return piece.source;
  if (Array.isArray(piece)) return piece.map(sourceOf).join('');
  if (piece === null || piece === undefined || piece === false) return '';
  return String(piece).replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
