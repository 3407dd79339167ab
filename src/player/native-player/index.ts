export type * from '../../platform/player';
export {
  createError,
  createPlayer,
  fetchPlayer,
  ImaAdUiOption,
  PlatformError,
  PlatformErrorCategory,
  PlatformErrorCodes,
  PlayerErrorCodes,
} from '../../platform/player';
export { castAuthorizer } from '../cast/cast-authorizer';
export { bookmarkService, queueBookmarkManager } from './bookmarks';
export { contentAuthorizer } from './content-authorizer';
export { condenseErrorData, type ErrorData, getErrorCode } from './error-data';
export { downloadManager, networkSpeedDetector } from './modules';
export * from './other-services';
export { platformAuthorizer } from './platform-authorizer';
export { platformErrorFrom } from './platform-errors';
export { PreviewPoster, type PreviewPosterProps } from './preview/PreviewPoster';
export { SessionStorage } from './preview/session-storage';
export * from './views';

export const bridgeVersion = '2.1.151';
