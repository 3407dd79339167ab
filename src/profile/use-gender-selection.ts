import { useState } from 'react';
import type { GenderOption } from '../store';
import { useProfileStore } from './profile-store';

/** The options for a select, the form's gender marked as it was when the options came. */
export function useGenderSelection(options: readonly GenderOption[]) {
  const setCurrentGender = useProfileStore((state) => state.setCurrentGender);
  const [genderOptions] = useState(() => {
    const { gender } = useProfileStore.getState().currentProfile;
    return options.map((option) => ({ ...option, isSelected: option.value === gender }));
  });
  return { genderOptions, onGenderPress: setCurrentGender };
}
