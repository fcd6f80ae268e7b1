export const DEFAULT_APP_NAME = 'Tolvenrik';

/** Stands for an artist whose record has no name. */
export const DEFAULT_ARTIST_NAME = 'Artist';
