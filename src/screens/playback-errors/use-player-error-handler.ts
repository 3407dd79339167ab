import { useMemo } from 'react';
import { useText } from '../../localization';
import { device } from '../../platform/device';
import { getErrorCode, usePlayerStore } from '../../player';

/** What the viewer is told of a failure. Services name codes, and the texts know most of them. */
export function usePlaybackErrorTexts(errorCode?: string) {
  const text = useText();
  return useMemo(() => {
    const codeText = (path: string) => (errorCode ? text(`playbackError.${path}`) : '');
    const message = codeText(`${errorCode}.${device.system}`) || codeText(`${errorCode}`);
    return {
      errorMessage: message || text('playbackError.general'),
      errorTitle: codeText(`title.${errorCode}`) || text('playbackError.title'),
    };
  }, [text, errorCode]);
}

/** The same of the current failure. */
export function usePlayerErrorHandler() {
  const text = useText();
  // not every failure comes from a service that gives it a code
  const errorCode = usePlayerStore(({ playerError }) =>
    playerError?.errorCode ? String(getErrorCode(playerError)) : undefined,
  );
  const hasInternalErrors = usePlayerStore((state) => Boolean(state.internalErrors?.length));
  const { errorMessage, errorTitle } = usePlaybackErrorTexts(errorCode);
  return {
    errorCode,
    errorMessage: hasInternalErrors ? text('playbackError.internalPlayerError') : errorMessage,
    errorTitle,
  };
}
