import { useState } from 'react';

/** Filters a list that is all there, by a text that somebody types. */
export function useSearch<Item>(items: Item[], getText: (item: Item) => string) {
  const [query, setQuery] = useState('');
  const needle = query.trim().toLocaleLowerCase();
  const filteredItems = needle
    ? items.filter((item) => getText(item).toLocaleLowerCase().includes(needle))
    : items;
  return { query, setQuery, filteredItems };
}
