import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TokensState } from '../../types';
import { isConvertibleToNumber } from '../../utils';
import { resetUser } from './user';

const initialState: TokensState = {};

/** The service tokens. Never persisted: every start asks for new ones. */
export const tokenSlice = createSlice({
  name: 'tokens',
  initialState,
  reducers: {
    setHnAuthToken(state, { payload }: PayloadAction<{ hnAuthToken?: string; expiresIn?: number }>) {
      state.hnAuthToken = payload.hnAuthToken;
      state.expiresIn = payload.expiresIn ?? 0;
      state.hnAuthExpiryTime = Date.now() + state.expiresIn;
    },
    setOvatToken(state, { payload }: PayloadAction<{ ovatToken?: string; ovatExpiresIn?: number }>) {
      state.ovatToken = payload.ovatToken;
      state.ovatExpiresIn = payload.ovatExpiresIn ?? 0;
      state.ovatExpiryTime = Date.now() + state.ovatExpiresIn;
    },
    setAccessToken(
      state,
      { payload }: PayloadAction<{ accessToken?: string; accessTokenExpiresIn?: number | string }>,
    ) {
      state.accessToken = payload.accessToken;
      state.accessTokenExpiresIn = payload.accessTokenExpiresIn;
      if (isConvertibleToNumber(payload.accessTokenExpiresIn)) {
        const seconds = Number(payload.accessTokenExpiresIn);
        state.accessTokenExpiryTime = seconds === 0 ? 0 : Date.now() + seconds * 1000;
      }
    },
    resetTokensState: () => initialState,
  },
  extraReducers: (builder) => {
    // The platform token belongs to the device and stays. The viewer's own tokens must not serve the next viewer.
    builder.addCase(resetUser, ({ hnAuthToken, expiresIn, hnAuthExpiryTime }) => ({
      hnAuthToken,
      expiresIn,
      hnAuthExpiryTime,
    }));
  },
});

export const { setHnAuthToken, setOvatToken, setAccessToken, resetTokensState } = tokenSlice.actions;
