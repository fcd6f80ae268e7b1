/**
 * An empty section: its key exists in the English tree but yields no texts.
 */
export const Auth = {} as const;
