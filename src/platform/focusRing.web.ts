/** A box with this is marked as a whole when the text field inside has the focus, not the bare field. */
export const ringAroundField = { dataSet: { fieldBox: '' } };

export const focusRingStyle = (color: string) => `
  :focus-visible, [data-field-box]:has(:is(input, textarea):focus-visible) { outline: 2px solid ${color}; outline-offset: 2px }
  [data-field-box] :is(input, textarea):focus-visible, [tabindex='-1']:focus-visible { outline: none }
`;
