import { useEffect, useState } from 'react';

/** What was typed, once typing has paused. An emptied field counts at once. */
export function useDebounce<Value>(value: Value, delayMs = 300): Value {
  const [settled, setSettled] = useState(value);

  useEffect(() => {
    if (value === '') {
      setSettled(value);
      return;
    }
    const timer = setTimeout(() => setSettled(value), delayMs);
    return () => clearTimeout(timer);
  }, [value, delayMs]);

  return settled;
}
