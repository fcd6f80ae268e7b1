const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/;
const LEFT_TO_RIGHT_MARK = '\u200e';

/** English and Danish sentences run from the left, also those that begin with an Arabic or Hebrew name. */
export const fromTheLeft = (sentence: string): string =>
  RIGHT_TO_LEFT.test(sentence) ? LEFT_TO_RIGHT_MARK + sentence : sentence;
