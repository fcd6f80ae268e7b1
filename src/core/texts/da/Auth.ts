/**
 * An empty Danish section: listTexts finds no entries in it, so it adds no keys.
 */
export const Auth = {};
