import { createSlice, type Draft, type PayloadAction } from '@reduxjs/toolkit';
import {
  type PersonalizationRecord,
  type PersonalizationState,
  PersonalizationTag,
  type ResourceRecord,
} from '../../types';
import { setSelectedProfile } from './user';

const initialState: PersonalizationState = { data: {}, lastUpdated: 0, isError: false, isLoading: false };

type ProfileResource = PayloadAction<{ profileId: string; resource: ResourceRecord }>;
type Rails = Record<string, PersonalizationRecord>;

/** The profile's rails, to be changed in place; a new profile starts without any. */
const railsOf = (state: Draft<PersonalizationState>, profileId: string): Rails => {
  state.data[profileId] ??= {};
  return state.data[profileId] as Rails; // content records are never drafted
};
const railOf = (state: Draft<PersonalizationState>, profileId: string, tag: PersonalizationTag) => {
  const rails = railsOf(state, profileId);
  rails[tag] ??= { resources: [] };
  return rails[tag];
};
const emptyRail = (rail: PersonalizationRecord) => {
  rail.resources = [];
};

/** The personal rails of the profiles: my list, continue watching, passes and the like. */
export const personalizationSlice = createSlice({
  name: 'personalization',
  initialState,
  reducers: {
    loadPersonalizationRecord(
      state,
      { payload }: PayloadAction<{ profileId: string; resources: Record<string, PersonalizationRecord | undefined> }>,
    ) {
      state.lastUpdated = Date.now();
      const rails = railsOf(state, payload.profileId);
      for (const tag of Object.keys(rails)) {
        if (!(tag in payload.resources)) emptyRail(rails[tag]);
      }
      for (const [tag, record] of Object.entries(payload.resources)) {
        if (record) rails[tag] = record;
      }
    },
    /** Puts what was just watched at the front of the profile's continue-watching rail. */
    addBookmarkRecord(state, { payload: { profileId, resource } }: ProfileResource) {
      const rail = railOf(state, profileId, PersonalizationTag.ContinueWatching);
      rail.resources = [resource, ...rail.resources.filter(({ id }) => id !== resource.id)];
    },
    addOrRemoveFavorite(state, { payload: { profileId, resource } }: ProfileResource) {
      const rail = railOf(state, profileId, PersonalizationTag.Favorite);
      const others = rail.resources.filter(({ id }) => id !== resource.id);
      rail.resources = others.length < rail.resources.length ? others : [resource, ...others];
    },
    setPersonalizationLoading(state, { payload }: PayloadAction<boolean>) {
      state.isLoading = payload;
    },
    setPersonalizationError(state, { payload }: PayloadAction<boolean>) {
      state.isError = payload;
    },
    resetPersonalization: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(setSelectedProfile, (state, { payload }) => {
      const previous = state.previousProfileId;
      if (previous === payload?.contactID) return;
      // Forgotten, not emptied: pages keep the place of rails that aren't known yet.
      if (previous) delete state.data[previous];
      state.previousProfileId = payload?.contactID;
    });
  },
});

export const {
  loadPersonalizationRecord,
  addBookmarkRecord,
  addOrRemoveFavorite,
  setPersonalizationLoading,
  setPersonalizationError,
  resetPersonalization,
} = personalizationSlice.actions;
