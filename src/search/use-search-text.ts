import { useCallback, useState } from 'react';
import { useLatest } from '../components';
import { useDebounce } from '../utils';

export interface SearchTextOptions {
  /** Shorter texts are no search yet. */
  searchMinLength?: number;
  /** Milliseconds. */
  debounceDelay?: number;
  onSearchTextChange?: (text: string) => void;
}

/** What the viewer has typed, at once and after a pause in typing. */
export function useSearchText({
  searchMinLength = 3,
  debounceDelay = 300,
  onSearchTextChange,
}: SearchTextOptions = {}) {
  const [searchText, setSearchText] = useState('');
  const debouncedSearchText = useDebounce(searchText, debounceDelay);
  const latest = useLatest(onSearchTextChange);
  const change = useCallback(
    (text: string) => {
      setSearchText(text);
      latest.current?.(text);
    },
    [latest],
  );
  const onChangeText = useCallback((text: string) => change(text.trimStart()), [change]);
  const clearSearch = useCallback(() => change(''), [change]);
  return {
    searchText,
    debouncedSearchText,
    onChangeText,
    clearSearch,
    isSearchActive: searchText.length >= searchMinLength,
    searchMinLength,
  };
}
