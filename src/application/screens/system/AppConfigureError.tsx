import { useEffect, useRef } from 'react';
import { isIncomplete } from '../../../controller';
import { useText } from '../../../localization';
import { exitApplication } from '../../../platform/exit';
import { reloadApp, useAppDispatch, useAppSelector } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';
import { useRestarts } from './use-restarts';
import { useWayOut } from './use-way-out';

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
  const wayOut = useWayOut() ?? {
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
