import { store } from '../../store';

/** A control's text for a report. Profile cards show the viewers' names, which stay on the device. */
export const getClickText = (text: string | undefined): string => {
  const { profiles, selectedProfile } = store.getState().user;
  const names = [...profiles, selectedProfile].flatMap((profile) =>
    profile ? [profile.name, profile.firstName, profile.lastName, profile.nickName] : [],
  );
  const isName = names.some((name) => name?.toLowerCase() === text?.toLowerCase());
  return text && !isName ? text : '';
};
