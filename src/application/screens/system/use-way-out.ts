import { appController, isIncomplete } from '../../../controller';
import { useText } from '../../../localization';
import { reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { type RootState, SetAuthenticatedSessionReturnFailures } from '../../../types';

const SESSION_FAILURES: readonly string[] = Object.values(SetAuthenticatedSessionReturnFailures);

/** The platform has answered, and only what belongs to the viewer's session is missing. */
const isSessionToBlame = (state: RootState) =>
  isIncomplete(state) &&
  Boolean(state.tokens.hnAuthToken && state.network.isInternetReachable) &&
  SESSION_FAILURES.includes(state.appState.appConfigureFailureReason ?? '');

/**
 * A second button for the notice of a failed start. Whom the service turns away for good, without the word that ends a
 * session, would otherwise never get past it.
 */
export function useWayOut() {
  const dispatch = useAppDispatch();
  const text = useText();
  if (!useAppSelector(isSessionToBlame)) return undefined;
  return {
    secondaryButtonText: text('profile.logOut'),
    onSecondaryButtonPress: () => {
      void appController.logout(false);
      dispatch(reloadApp());
    },
  };
}
