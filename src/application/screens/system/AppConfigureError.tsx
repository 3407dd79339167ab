import { useEffect, useRef } from 'react';
import { appController, isIncomplete } from '../../../controller';
import { useText } from '../../../localization';
import { exitApplication } from '../../../platform/exit';
import { reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { SetAuthenticatedSessionReturnFailures } from '../../../types';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';
import { useRestarts } from './use-restarts';

const SESSION_FAILURES: readonly string[] = Object.values(SetAuthenticatedSessionReturnFailures);

/** A start that has failed, with another try: at the viewer's wish, and now and then by itself. */
export function AppConfigureError() {
  const dispatch = useAppDispatch();
  const text = useText();
  const restart = () => dispatch(reloadApp());
  useRestarts(restart);
  // What the start lacked may have come behind the notice.
  const isSessionIncomplete = useAppSelector(isIncomplete);
  const wasIncomplete = useRef(isSessionIncomplete);
  useEffect(() => {
    if (wasIncomplete.current && !isSessionIncomplete) dispatch(reloadApp());
  }, [isSessionIncomplete, dispatch]);
  // Whom the service turns away for good, without a word that ends the session, would never get past this notice.
  const isSessionToBlame = useAppSelector(
    ({ appState }) => isSessionIncomplete && SESSION_FAILURES.includes(appState.appConfigureFailureReason ?? ''),
  );
  const wayOut = isSessionToBlame
    ? { secondaryButtonText: text('profile.logOut'), onSecondaryButtonPress: () => appController.logout(false) }
    : {
        secondaryButtonText: exitApplication && text('generalError.exitButton'),
        onSecondaryButtonPress: exitApplication,
      };
  return (
    <ErrorDisplayTemplate
      title={text('generalError.title')}
      description={text('generalError.description')}
      primaryButtonText={text('generalError.retryButton')}
      onPrimaryButtonPress={restart}
      {...wayOut}
    />
  );
}

export const AppConfigureErrorScreen = () => <AppConfigureError />;
