import { useState } from 'react';
import { getNumericValue } from './amounts';

/**
 * For a text field whose value is cleaned with `getNumericValue`: a typed comma stays one. As a point, it would be taken
 * for one between thousands as soon as a third digit follows.
 */
export function useTypedAmount(value: string, onChangeText: (text: string) => void) {
  const [shown, setShown] = useState(value);
  return {
    value: getNumericValue(shown) === value ? shown : value,
    onChangeText(text: string) {
      const number = getNumericValue(text);
      setShown(text.includes(',') ? number.replace('.', ',') : number);
      onChangeText(text);
    },
  };
}
