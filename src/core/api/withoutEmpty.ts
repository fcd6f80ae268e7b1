/**
 * For the input of something new: what it has none of isn't sent. A server may check an empty text, or want it to be the
 * only one of its kind.
 */
export function withoutEmpty<Input extends object>(input: Input): Input {
  const isFilled = ([, value]: [string, unknown]) =>
    value !== '' && !(Array.isArray(value) && value.length === 0);
  return Object.fromEntries(Object.entries(input).filter(isFilled)) as Input;
}
