import { KsAnalyticsInstance } from '../../analytics';
import type { PlatformError } from '../../platform/player';
import { PlaybackErrorSeverityEnum } from '../../types';
import { condenseErrorData } from '../native-player/error-data';
import { updatePlayerError } from '../store/player-store';

/** Shows the viewer why nothing plays, and tells analytics. Not every failure comes from the platform's services. */
export const reportPlaybackFailure = (failure: unknown): void => {
  const error = failure as PlatformError;
  updatePlayerError(error);
  void KsAnalyticsInstance.reportEvent('ERROR', {
    ...condenseErrorData(error, 'PLAYBACK_ERROR', PlaybackErrorSeverityEnum.CRITICAL),
  });
};

/** Why a playback ended, as the analytics session takes it. */
export const covertPlatformErrorToPlayerAnalyticsError = (error?: PlatformError) =>
  error && {
    app_error_code: error.errorCode || 0,
    app_error_description: error.errorDescription || '',
    app_error_message: '',
  };
