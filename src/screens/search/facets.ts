import { create } from 'zustand';
import { useGridColumns } from '../../application';
import { useTheme } from '../../components';
import type { TextPath } from '../../localization';

export const SearchFacetType = {
  All: 'all',
  Shows: 'shows',
  Movies: 'movies',
  Sports: 'sports',
  News: 'news',
} as const;
export type SearchFacetType = (typeof SearchFacetType)[keyof typeof SearchFacetType];

const isKnown = (term: string): term is SearchFacetType => Object.values<string>(SearchFacetType).includes(term);

/** The name of a tab. A kind that only the service knows has no other name than its own. */
export const getFacetName = (term: string, text: (path: TextPath) => string): string =>
  isKnown(term) ? text(`search.${term}`) : term;

interface SearchStore {
  /** The kind that the viewer has chosen last. */
  currentFacet: string;
  setCurrentFacet: (facet: string) => void;
}

export const useSearchStore = create<SearchStore>((set) => ({
  currentFacet: SearchFacetType.All,
  setCurrentFacet: (currentFacet) => set({ currentFacet }),
}));

/** Kinds whose results stand in one column on a phone, each with its texts beside the picture. */
const WITH_TEXTS: readonly string[] = [SearchFacetType.All, SearchFacetType.Sports, SearchFacetType.News];
export const hasFooter = (facet: string): boolean => WITH_TEXTS.includes(facet);

/** How many results stand side by side, and how many would fill the width. */
export function useCategoryDisplayConfig(facet: string) {
  const columns = useGridColumns();
  const isList = useTheme().selectDeviceType({ Small: hasFooter(facet) }, false);
  return { numColumns: isList ? 1 : columns, noOfCardsVisible: columns };
}
