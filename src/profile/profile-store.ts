import { create } from 'zustand';
import type { ProfileRecord } from '../types';

/** The profile that a form is filling in. */
export type ProfileFormRecord = Partial<ProfileRecord> & { birthYear?: string; ageGroup?: string };

export interface ProfileFormState {
  currentProfile: ProfileFormRecord;
  currentAvatarID: string;
  updateCurrentProfile(changes: ProfileFormRecord): void;
  setCurrentProfile(profile: ProfileFormRecord): void;
  setCurrentGender(gender: string): void;
  clearCurrentProfile(): void;
}

const emptyForm = () => ({
  currentProfile: { birthYear: '', firstName: undefined, lastName: undefined, ageGroup: undefined },
  currentAvatarID: '',
});

export const useProfileStore = create<ProfileFormState>((set) => {
  const updateCurrentProfile = (changes: ProfileFormRecord) =>
    set(({ currentProfile }) => ({ currentProfile: { ...currentProfile, ...changes } }));
  return {
    ...emptyForm(),
    updateCurrentProfile,
    setCurrentProfile: (currentProfile) => set({ currentProfile }),
    setCurrentGender: (gender) => updateCurrentProfile({ gender }),
    clearCurrentProfile: () => set(emptyForm()),
  };
});
