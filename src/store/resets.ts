/*
 * Dispatches the reset actions of many slices from one of two fixed lists: the shorter for the end
 * of a session, the longer also for environment, location, policy and `persistUtils`.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { resetEnvironment } from './slices/environment';
import { resetGeoLocation } from './slices/geo-location';
import { resetPersistUtils } from './slices/persist-utils';
import { resetPersonalization } from './slices/personalization';
import { resetPolicy } from './slices/policy';
import { resetRefreshState } from './slices/refresh';
import { resetResources } from './slices/resources';
import { resetStorefrontTabs } from './slices/storefront-tabs';
import { resetTokensState } from './slices/tokens';
import { resetUser } from './slices/user';
import { store } from './store';

/**
 * Every reset is a dispatch of its own, so subscribers such as the persistence writers run in
 * between and can see a state that's only partly reset: `resetRefreshState` comes before
 * `resetUser`.
 */
const run = (resets: readonly (() => UnknownAction)[]) => {
  for (const reset of resets) store.dispatch(reset());
};

/** Forgets the viewer. The deployment and the place stay known. */
export const resetOnLogout = (): void =>
  run([resetPersonalization, resetRefreshState, resetResources, resetStorefrontTabs, resetTokensState, resetUser]);

/** Forgets everything that one installation can know. */
export const resetStore = (): void =>
  run([
    resetEnvironment,
    resetGeoLocation,
    resetPersistUtils,
    resetPersonalization,
    resetPolicy,
    resetRefreshState,
    resetResources,
    resetStorefrontTabs,
    resetTokensState,
    resetUser,
  ]);
