/**
 * Keeps a fixed table of towns and venues and answers two questions about it: which place has a
 * given id, and which places fit what somebody has typed. The table becomes a map by id once, when
 * the module loads, and both lookups read that map. Ids, names, areas and typed words all go
 * through the same simplification, so case, accents and punctuation make no difference. Nothing is
 * written after loading, and the order of the table decides the order of the answers within a
 * group.
 */
interface KnownPlace {
  name: string;
  area: string;
  latitude: number;
  longitude: number;
}

const PLACES: [name: string, area: string, latitude: number, longitude: number][] = [
  ['Copenhagen', 'Denmark', 55.6761, 12.5683],
  ['Aarhus', 'Denmark', 56.1629, 10.2039],
  ['Odense', 'Denmark', 55.4038, 10.4024],
  ['Aalborg', 'Denmark', 57.0488, 9.9217],
  ['Esbjerg', 'Denmark', 55.4765, 8.4594],
  ['Roskilde', 'Denmark', 55.6419, 12.0878],
  ['Kolding', 'Denmark', 55.4904, 9.4722],
  ['Svendborg', 'Denmark', 55.0598, 10.6068],
  ['Helsingør', 'Denmark', 56.0361, 12.6136],
  ['Skagen', 'Denmark', 57.7209, 10.5839],
  ['Rønne', 'Denmark', 55.1009, 14.7066],
  ['Tórshavn', 'Faroe Islands', 62.0107, -6.7741],
  ['Nuuk', 'Greenland', 64.1814, -51.6941],
  ['VEGA', 'Enghavevej, Copenhagen, Denmark', 55.6682, 12.5442],
  ['DR Koncerthuset', 'Ørestads Boulevard, Copenhagen, Denmark', 55.6578, 12.5892],
  ['Tivoli', 'Vesterbrogade, Copenhagen, Denmark', 55.6737, 12.5681],
  ['Royal Arena', 'Hannemanns Allé, Copenhagen, Denmark', 55.6256, 12.5739],
  ['Musikhuset Aarhus', 'Thomas Jensens Allé, Aarhus, Denmark', 56.1534, 10.1993],
  ['Musikkens Hus', 'Musikkens Plads, Aalborg, Denmark', 57.0479, 9.9333],
  ['Malmö', 'Sweden', 55.605, 13.0038],
  ['Stockholm', 'Sweden', 59.3293, 18.0686],
  ['Gothenburg', 'Sweden', 57.7089, 11.9746],
  ['Oslo', 'Norway', 59.9139, 10.7522],
  ['Bergen', 'Norway', 60.3913, 5.3221],
  ['Helsinki', 'Finland', 60.1699, 24.9384],
  ['Reykjavík', 'Iceland', 64.1466, -21.9426],
  ['Hamburg', 'Germany', 53.5511, 9.9937],
  ['Berlin', 'Germany', 52.52, 13.405],
  ['Elbphilharmonie', 'Platz der Deutschen Einheit, Hamburg, Germany', 53.5413, 9.9841],
  ['Amsterdam', 'Netherlands', 52.3676, 4.9041],
  ['Brussels', 'Belgium', 50.8503, 4.3517],
  ['Paris', 'France', 48.8566, 2.3522],
  ['London', 'United Kingdom', 51.5074, -0.1278],
  ['Manchester', 'United Kingdom', 53.4808, -2.2426],
  ['Dublin', 'Ireland', 53.3498, -6.2603],
  ['Vienna', 'Austria', 48.2082, 16.3738],
  ['Zürich', 'Switzerland', 47.3769, 8.5417],
  ['Madrid', 'Spain', 40.4168, -3.7038],
  ['Barcelona', 'Spain', 41.3851, 2.1734],
  ['Lisbon', 'Portugal', 38.7223, -9.1393],
  ['Rome', 'Italy', 41.9028, 12.4964],
  ['Warsaw', 'Poland', 52.2297, 21.0122],
];

/**
 * An id comes from the name alone: "DR Koncerthuset" becomes "place-dr-koncerthuset" and "Malmö"
 * becomes "place-malmo". Names must therefore stay distinct once simplified, as a later row would
 * replace an earlier one with the same id, and renaming a row changes its id.
 */
const byId = new Map(
  PLACES.map(([name, area, latitude, longitude]) => [
    `place-${simplified(name).replaceAll(' ', '-')}`,
    { name, area, latitude, longitude },
  ]),
);

export function findPlace(id: string): KnownPlace | null {
  return byId.get(id) ?? null;
}

/** The places in which every typed word begins a word, those whose name begins so first. */
export function searchPlaces(typed: string): [id: string, place: KnownPlace][] {
  const words = simplified(typed).split(' ').filter(Boolean);
  // The blank before both sides ties a match to the start of a word: "nor" is found in " oslo
  // norway", but "way" isn't.
  const isIn = (text: string, word: string) => ` ${simplified(text)}`.includes(` ${word}`);
  const found = Array.from(byId).filter(([, { name, area }]) =>
    words.every((word) => isIn(`${name} ${area}`, word)),
  );
  // One word in the name is enough to come first: "copenhagen" lists the town before Tivoli, which
  // has it only in its area.
  const isNamed = ([, { name }]: [string, KnownPlace]) => words.some((word) => isIn(name, word));
  return [...found.filter(isNamed), ...found.filter((place) => !isNamed(place))];
}

/** "Ørestads Allé" is found by "orestads alle" too. */
function simplified(text: string): string {
  // The order matters: lower case comes first so that Ø and Æ are replaced too. These two have no
  // decomposed form, so NFD alone would leave them, whereas it splits å into an a and a mark that
  // the next step removes.
  return text
    .toLowerCase()
    .replaceAll('ø', 'o')
    .replaceAll('æ', 'ae')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
}
