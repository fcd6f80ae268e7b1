import { useState } from 'react';
import { findByText } from './findByText';

/** Filters a list that is all there, by a text that somebody types. */
export function useSearch<Item>(items: readonly Item[], getText: (item: Item) => string) {
  const [query, setQuery] = useState('');
  return { query, setQuery, filteredItems: findByText(items, query, (item) => [getText(item)]) };
}
