import { useText } from '../../../localization';
import { exitApplication } from '../../../platform/exit';
import { reloadApp, useAppDispatch, useAskAgain } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

/** A start takes the screen away from whoever is reading it. */
const RESTART_PAUSE_MS = 30_000;

/** A start that has failed, with another try: at the viewer's wish, and now and then by itself. */
export function AppConfigureError() {
  const dispatch = useAppDispatch();
  const text = useText();
  const restart = () => dispatch(reloadApp());
  useAskAgain({ error: true, askAgain: restart, shortestPauseMs: RESTART_PAUSE_MS });
  return (
    <ErrorDisplayTemplate
      title={text('generalError.title')}
      description={text('generalError.description')}
      primaryButtonText={text('generalError.retryButton')}
      onPrimaryButtonPress={restart}
      secondaryButtonText={text('generalError.exitButton')}
      onSecondaryButtonPress={exitApplication}
    />
  );
}

export const AppConfigureErrorScreen = () => <AppConfigureError />;
