export { SearchKeyboard } from './television/SearchKeyboard';
export { TvOSSearch, type TvOSSearchProps } from './television/TvOSSearch';
export { useSearch } from './television/use-search';
export type * from './types';
export { type RecentSearchEntry, useSearchHistory } from './use-search-history';
export { useSearchText } from './use-search-text';
export { useSearchV2 } from './use-search-v2';
export { useSearchWithVoice, VoiceErrorState } from './use-search-with-voice';
