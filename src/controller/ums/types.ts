import type { APISDK, ContentAccessToken } from '../../api';
import type { AppDispatch } from '../../store';
import type { PolicyState, ProfileRecord, RootState, SetAuthenticatedSessionReturnFailures } from '../../types';

/** What an operation of subscriber management has led to. Refusals are results too, never exceptions. */
export interface UmsResult<Data = unknown> {
  success?: boolean;
  data?: Data;
  error?: unknown;
  errorCode?: string;
  errorMessage?: string;
  failureReason?: SetAuthenticatedSessionReturnFailures;
  responseMessage?: unknown;
}

/** Gives the player the viewer's content-access token whenever it needs one. */
export interface UserAuthDelegate {
  fetchUserAuthorizationToken(): Promise<string>;
}

/** The part of the edition's catalog configuration that follows the profile. */
export interface ProfileCatalogConfig {
  /** Language codes by language name. */
  languageMapping: Record<string, string>;
  getCatalogPolicies: (profile: ProfileRecord) => PolicyState;
}

/** What the rest of the application does for subscriber management. */
export interface UmsApplication {
  configurePlayer: (delegate: UserAuthDelegate) => Promise<unknown>;
  getCatalogFacade: () => Promise<void>;
  setAnonmyousSession: () => Promise<void>;
  navigateToStorefront: () => Promise<void>;
}

/** What every operation works with. */
export interface UmsContext {
  dispatch: AppDispatch;
  getState: () => RootState;
  endpoints: Pick<APISDK, 'ev'>;
  catalogConfig: ProfileCatalogConfig;
  setPlayerAuthType: (type: 'ANONYMOUS' | 'LOGGED_IN') => void;
  application: UmsApplication;
}

export interface SessionOptions {
  /** Renew the session with the stored refresh token first. */
  refreshToken?: string;
  /** Wait for the storefront as well. */
  fetchCatalog?: boolean;
}

export type OvatTokenOptions = { contactID?: string; forceRefresh?: boolean };
export type OvatTokenResult = ContentAccessToken;
