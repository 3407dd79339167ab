import type { APISDK, ContentAccessToken, UmsResult } from '../../api';
import type { UserAuthDelegate } from '../../player';
import type { AppDispatch } from '../../store';
import type { PolicyState, ProfileRecord, RootState } from '../../types';

export type { UmsResult };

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
}

export type OvatTokenOptions = { contactID?: string; forceRefresh?: boolean };
export type OvatTokenResult = ContentAccessToken;
