/** For the box around a text field that has no look of its own. A phone marks nothing. */
export const ringAroundField = {};
