import type { ContainerRecord } from '../../types';

export const ActionType = Object.freeze({
  tabChange: 'tabChange',
  pending: 'pending',
  loaded: 'loaded',
  renewed: 'renewed',
  error: 'error',
  reset: 'reset',
} as const);

/** The rails of one storefront tab, as far as they have been asked for. */
export interface PaginatedStorefrontState {
  loading: boolean;
  error: boolean;
  storefrontId?: string;
  tabId?: string;
  containers: ContainerRecord[];
  /** The next page to ask for, from 1. */
  pageNumber: number;
  /** Unset until a page has arrived, and while one is on its way. */
  hasMore?: boolean;
}

export type StorefrontAction =
  | { type: typeof ActionType.tabChange; data: PaginatedStorefrontState }
  | { type: typeof ActionType.pending; hasMore?: boolean }
  | {
      type: typeof ActionType.loaded;
      data: { containers: ContainerRecord[]; pageNumber?: number; hasMore?: boolean };
    }
  | { type: typeof ActionType.renewed; data: { containers: ContainerRecord[]; hasMore?: boolean } }
  | { type: typeof ActionType.error }
  | { type: typeof ActionType.reset };

export const initialState: PaginatedStorefrontState = Object.freeze({
  loading: false,
  error: false,
  storefrontId: undefined,
  containers: [],
  pageNumber: 1,
  hasMore: undefined,
});

export function reducer(state: PaginatedStorefrontState, action: StorefrontAction): PaginatedStorefrontState {
  switch (action.type) {
    case ActionType.tabChange:
      return { ...action.data };
    case ActionType.pending:
      return { ...state, loading: true, error: false, hasMore: action.hasMore };
    case ActionType.loaded: {
      const { containers, pageNumber = 2, hasMore } = action.data;
      return {
        ...state,
        loading: false,
        containers: [...state.containers, ...containers],
        pageNumber,
        hasMore,
      };
    }
    case ActionType.renewed:
      return { ...state, ...action.data };
    case ActionType.error:
      return { ...state, error: true, loading: false };
    case ActionType.reset:
      return { ...initialState };
    default:
      return { ...state };
  }
}
