import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { KsAnalyticsInstance } from '../../analytics';
import { getChildKind } from '../../application';
import { useText } from '../../localization';
import { segmentAnalyticsHelper, useWEXAProfileValidation } from '../../overrides';
import {
  ProfileSDKInstance,
  useEditProfile,
  useProfileImageBuilder,
  useProfileSelection,
  useProfileStore,
} from '../../profile';
import { followSession, getGenderOptions, store, useAppSelector } from '../../store';
import { ContactType, type ProfileRecord } from '../../types';
import { getBirthYear, getPGEnabled } from '../../utils';
import { buildNewProfile, buildProfileChange, keepProfile, type NewProfileData, withChange } from './profile-change';

/** The viewer's own profile has changed: what the catalogue shows has to follow. */
async function applyToViewer(changed: ProfileRecord): Promise<void> {
  if (store.getState().user.selectedProfile?.contactID !== changed.contactID) return;
  await ProfileSDKInstance.setCurrentAppProfile(changed).catch(() => undefined);
}

/** The profile that a form makes or changes, and what becomes of it. Without a `contactID` it's a new one. */
export function useProfileForm(
  profile: Partial<ProfileRecord> | undefined,
  addKidsShortcut: boolean,
  onSaved: () => void,
) {
  const text = useText();
  const isNew = !profile?.contactID;
  const { isAccountOwner, onUpdateProfile } = useEditProfile(profile);
  const { submitNewProfile } = useProfileSelection();
  const validation = useWEXAProfileValidation(profile, {
    firstName: profile?.firstName ?? '',
    lastName: profile?.lastName ?? '',
    birthYear: getBirthYear(profile as ProfileRecord) ?? '',
    gender: profile?.gender ?? '',
  });

  const { buildProfilePictureSync } = useProfileImageBuilder();
  const [chosenPicture, setPicUrl] = useState<string>();
  useAppSelector(({ profileAvatars }) => profileAvatars.config); // the pictures may come later than the form
  const picUrl = chosenPicture || buildProfilePictureSync(profile)?.uri;
  const [contactType, setContactType] = useState<string>(profile?.contactType ?? ContactType.REGULAR);
  const [isKidsOpen, setIsKidsOpen] = useState(() => getChildKind(profile as ProfileRecord) !== undefined);
  const [isPGAllowed, setIsPGAllowed] = useState(() => getPGEnabled(profile as ProfileRecord));

  const toggleKids = (isOpen: boolean) => {
    setIsKidsOpen(isOpen);
    if (isOpen) return;
    validation.clearErrorForField('profileType');
    setContactType(ContactType.REGULAR);
  };

  const [isSaving, setIsSaving] = useState(false);
  const isBusy = useRef(false);
  const [failure, setFailure] = useState('');

  const send = async (change: NewProfileData): Promise<boolean> => {
    const isSameSession = followSession();
    const keep = (changed: ProfileRecord) => isSameSession() && keepProfile(changed);
    if (isNew) {
      return submitNewProfile(change, ({ contactID }) => contactID && keep(buildNewProfile(contactID, change)));
    }
    if (!(await onUpdateProfile(change))) return false;
    const changed = withChange(profile as ProfileRecord, change);
    keep(changed);
    void KsAnalyticsInstance.userSession.updateProfile(changed);
    await applyToViewer(changed);
    return true;
  };
  const save = async () => {
    if (isBusy.current) return;
    Keyboard.dismiss();
    setFailure('');
    const checks = {
      profileTypeValidation: { isVisible: isKidsOpen, currentProfileType: contactType },
      genderValidation: { options: getGenderOptions() },
    };
    validation.validateAllFields(checks);
    if (!validation.isFormValid(checks)) return;

    isBusy.current = true;
    setIsSaving(true);
    const change = buildProfileChange(profile, { fields: validation.fields, contactType, isPGAllowed, picUrl });
    useProfileStore.getState().updateCurrentProfile(change);
    const isSaved = await send(change).catch(() => false);
    setIsSaving(false);
    isBusy.current = false;
    if (isSaved) {
      segmentAnalyticsHelper().successProfile(addKidsShortcut);
      onSaved();
    } else setFailure(text('login.otpDefaultErrorAlternative'));
  };

  return {
    ...validation,
    isNew,
    isAccountOwner,
    picUrl,
    setPicUrl,
    contactType,
    setContactType,
    isKidsOpen,
    toggleKids,
    isPGAllowed,
    setIsPGAllowed,
    isSaving,
    /** Why nothing was saved, though all fields are right. */
    failure,
    save,
  };
}
