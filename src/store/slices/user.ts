import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  type LogoutActionSource,
  type ProfileRecord,
  type UserAccount,
  type UserEntitlement,
  type UserState,
  UserType,
} from '../../types';

const initialState: UserState = { userType: UserType.NotAuthenticated, profiles: [] };

export interface LogoutPayload {
  source?: LogoutActionSource;
  errorCode?: string;
  errorMessage?: string;
}

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUserType(state, { payload }: PayloadAction<UserType>) {
      state.userType = payload;
    },
    setUserAccount(state, { payload }: PayloadAction<UserAccount | undefined>) {
      state.userAccount = payload;
    },
    setProfiles(state, { payload }: PayloadAction<ProfileRecord[]>) {
      state.profiles = payload;
    },
    setSelectedProfile(state, { payload }: PayloadAction<ProfileRecord | undefined>) {
      state.selectedProfile = payload;
      state.selectedProfileId = payload?.contactID;
    },
    setUserEntitlements(state, { payload }: PayloadAction<UserEntitlement[] | undefined>) {
      state.userEntitlements = payload;
    },
    setSilentLogin(state, { payload }: PayloadAction<boolean>) {
      state.silentLogin = payload;
    },
    /** Ends the session on this device. The payload is for listeners, which do the rest of the sign-out. */
    doLogout: (_state, _action: PayloadAction<LogoutPayload>) => initialState,
    resetUser: () => initialState,
  },
});

export const {
  setUserType,
  setUserAccount,
  setProfiles,
  setSelectedProfile,
  setUserEntitlements,
  setSilentLogin,
  doLogout,
  resetUser,
} = userSlice.actions;
