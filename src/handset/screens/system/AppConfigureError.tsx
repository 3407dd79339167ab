import { useText } from '../../../localization';
import { exitApplication } from '../../../platform/exit';
import { reloadApp, useAppDispatch } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

/** A start that has failed, with another try. */
export function AppConfigureError() {
  const dispatch = useAppDispatch();
  const text = useText();
  return (
    <ErrorDisplayTemplate
      title={text('generalError.title')}
      description={text('generalError.description')}
      primaryButtonText={text('generalError.retryButton')}
      onPrimaryButtonPress={() => dispatch(reloadApp())}
      secondaryButtonText={text('generalError.exitButton')}
      onSecondaryButtonPress={exitApplication}
    />
  );
}

export const AppConfigureErrorScreen = () => <AppConfigureError />;
