import { useMemo } from 'react';
import { useText } from '../../../../localization';
import { device } from '../../../../platform/device';
import { getErrorCode, usePlayerStore } from '../../../../player';

/** What the viewer is told of the current failure. Services name codes, and the texts know most of them. */
export function usePlayerErrorHandler() {
  const text = useText();
  const error = usePlayerStore((state) => state.playerError);
  const hasInternalErrors = usePlayerStore((state) => Boolean(state.internalErrors?.length));

  return useMemo(() => {
    // not every failure comes from a service that gives it a code
    const errorCode = error?.errorCode ? String(getErrorCode(error)) : undefined;
    const codeText = (path: string) => (errorCode ? text(`playbackError.${path}`) : '');
    const general = text('playbackError.general');
    const message = codeText(`${errorCode}.${device.system}`) || codeText(`${errorCode}`) || general;
    return {
      errorCode,
      errorMessage: hasInternalErrors ? text('playbackError.internalPlayerError') : message,
      errorTitle: codeText(`title.${errorCode}`) || text('playbackError.title'),
    };
  }, [text, error, hasInternalErrors]);
}
