import { store } from '../store';
import { PersonalizationRailTitlePlaceholder } from '../types';

/** Titles may name whom a rail is for ("Picked for you, ~profile~"). The name is that of the profile watching now. */
export const fillProfileName = (title: string): string =>
  title.replace(
    PersonalizationRailTitlePlaceholder.SELECTED_PROFILE_NAME,
    // a function, so that a name with "$&" in it stays as it is
    () => store.getState().user.selectedProfile?.firstName ?? '',
  );
