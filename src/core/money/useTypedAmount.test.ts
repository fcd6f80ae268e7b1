/*
 * Types into the hook key by key, while the owner of the value keeps only the cleaned number.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { getNumericValue } from './amounts';
import { useTypedAmount } from './useTypedAmount';

test.each([
  ['12,505', '12,50', '12.50'],
  ['12.50', '12.50', '12.50'],
  ['1.500,5', '1500,5', '1500.5'],
])('key by key, "%s" shows "%s" and counts as %s', async (typed, shown, counts) => {
  const { result } = await renderHook(() => {
    const [amount, setAmount] = useState('');
    return { amount, ...useTypedAmount(amount, (text) => setAmount(getNumericValue(text))) };
  });
  // Each key is added to what the field shows by then, so every one needs its own `act` to be
  // drawn first.
  for (const key of typed) await act(() => result.current.onChangeText(result.current.value + key));
  expect(result.current).toMatchObject({ value: shown, amount: counts });
});
