/** A part of a legal text under a heading of its own, which no other part has. */
export interface LegalSection {
  title: string;
  /** Paragraphs. Their line breaks are shown. */
  content: readonly string[];
}

/** Who runs the service, as both texts begin. */
export const COMPANY_ADDRESS = `Tolvenrik Example ApS
Opdigtet Plads 12
0000 Eksempelby
Denmark`;
