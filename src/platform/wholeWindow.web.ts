import { useEffect } from 'react';

/** Lets a page that only browsers have use a wide window, where the app is a column of a phone's width. */
export function useWholeWindow(): void {
  useEffect(() => {
    const style = document.createElement('style');
    style.textContent = 'html { width: auto !important; transform: none !important }';
    document.head.append(style);
    return () => style.remove();
  }, []);
}
