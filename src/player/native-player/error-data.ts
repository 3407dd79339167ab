import { type PlatformError, PlatformErrorCategory } from '../../platform/player';

export interface ErrorData {
  errorType?: string;
  errorSeverity?: string;
  errorCode?: string;
  errorMessage?: string;
  errorDescription?: string;
  internalError?: string;
  errorInternal?: string;
}

/** A failure as analytics take it: plain keys, and only those that hold something. */
export const condenseErrorData = (
  error?: PlatformError | null,
  errorType?: string,
  errorSeverity?: string,
): ErrorData => {
  const cause = error?.internalError;
  const data = {
    errorType,
    errorSeverity,
    errorCode: error?.hexErrorCode,
    errorMessage: error?.errorDescription,
    errorDescription: error?.contextDescription,
    internalError: cause && String(cause.errorCode),
    errorInternal: cause && JSON.stringify(cause),
  };
  return Object.fromEntries(Object.entries(data).filter(([, value]) => value));
};

/** The code shown to viewers: the service's own where it named one, else the player's in hexadecimal digits. */
export const getErrorCode = (error: PlatformError): number | string =>
  error.internalError && error.doesBelongToCategory(PlatformErrorCategory.ERROR_CATEGORY_MASK_SERVER)
    ? error.internalError.errorCode
    : error.hexErrorCode;
