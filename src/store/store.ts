import {
  type Action,
  combineReducers,
  configureStore,
  createAction,
  createDynamicMiddleware,
  createListenerMiddleware,
  type Middleware,
  type Reducer,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import type { RootState } from '../types';
import { appConfigSlice } from './slices/app-config';
import { appStateSlice } from './slices/app-state';
import { browseSlice } from './slices/browse';
import { clientApiParamsConfigSlice } from './slices/client-api-params-config';
import { dynamicTagColorsSlice } from './slices/dynamic-tag-colors';
import { environmentSlice } from './slices/environment';
import { epgSlice } from './slices/epg';
import { geoLocationSlice } from './slices/geo-location';
import { myPassesSlice } from './slices/my-passes';
import { networkSlice } from './slices/network';
import { persistUtilsSlice } from './slices/persist-utils';
import { personalizationSlice } from './slices/personalization';
import { playerPreviewSlice } from './slices/player-preview';
import { policySlice } from './slices/policy';
import { productsSlice } from './slices/products';
import { profileAvatarsSlice } from './slices/profile-avatars';
import { refreshSlice } from './slices/refresh';
import { resourcesSlice } from './slices/resources';
import { splashSlice } from './slices/splash';
import { storefrontTabsSlice } from './slices/storefront-tabs';
import { systemMessagesSlice } from './slices/system-messages';
import { tokenSlice } from './slices/tokens';
import { userSlice } from './slices/user';

// Screens copy content records field by field. Freezing such a copy would freeze what it shares with the live record.
setAutoFreeze(false);

// any: reducers of any state and action join the store under their own keys
export type AnyReducer = Reducer<any, any>;

/** Lays what an earlier start has stored over the slices. */
export const restoreState = createAction<Partial<Record<string, object>>>('store/restoreState');

const createReducerManager = (initial: Record<string, AnyReducer>) => {
  const reducers = { ...initial };
  let combined = combineReducers(reducers);
  const reduce = (state: Record<string, object> | undefined, action: UnknownAction) => {
    if (!state || !restoreState.match(action)) return combined(state, action);
    const restored = Object.entries(action.payload).map(([key, fields]) => [key, { ...state[key], ...fields }]);
    return { ...state, ...Object.fromEntries(restored) };
  };
  return {
    reduce: reduce as unknown as Reducer<RootState, Action>,
    has: (key: string) => Object.hasOwn(reducers, key),
    add: (added: Record<string, AnyReducer>) => {
      Object.assign(reducers, added);
      combined = combineReducers(reducers);
    },
  };
};

const reducerManager = createReducerManager(
  Object.fromEntries(
    [
      tokenSlice,
      refreshSlice,
      userSlice,
      policySlice,
      clientApiParamsConfigSlice,
      networkSlice,
      environmentSlice,
      geoLocationSlice,
      appStateSlice,
      splashSlice,
      persistUtilsSlice,
      systemMessagesSlice,
      resourcesSlice,
      storefrontTabsSlice,
      personalizationSlice,
      playerPreviewSlice,
      epgSlice,
      appConfigSlice,
      browseSlice,
      productsSlice,
      myPassesSlice,
      dynamicTagColorsSlice,
      profileAvatarsSlice,
    ].map((slice) => [slice.reducerPath, slice.reducer]),
  ),
);

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

const listener = createListenerMiddleware();
const injected = createDynamicMiddleware();

/** The one central store. */
export const store = configureStore({
  reducer: reducerManager.reduce,
  // Content records are live objects with getters: the checks would walk through all of them at every action.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ serializableCheck: false, immutableCheck: false })
      .prepend(listener.middleware)
      .concat(injected.middleware),
  // The state holds the viewer's tokens, which browser extensions have no business reading.
  devTools: false,
});

/** Runs `effect` after every dispatch of the action, with the state that it has led to. The answer ends that. */
export const startAppListening = listener.startListening.withTypes<RootState, AppDispatch>();

/** Adds reducers under their state keys while the store runs. */
export const addReducers = (reducers: Record<string, AnyReducer>): void => {
  reducerManager.add(reducers);
  store.replaceReducer(reducerManager.reduce); // asks the new reducers for their first state
};

export interface ApiModule {
  reducerPath: string;
  reducer: AnyReducer;
  // any: every request slice has its own state and dispatch types
  middleware: Middleware<any, any, any>;
}

/** Adds a request slice to the running store. A name that the store already has changes nothing. */
export const injectApiModule = (api: ApiModule): void => {
  if (reducerManager.has(api.reducerPath)) return;
  injected.addMiddleware(api.middleware);
  addReducers({ [api.reducerPath]: api.reducer });
};
