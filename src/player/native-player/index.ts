export type * from '../../platform/player';
export {
  createError,
  ImaAdUiOption,
  PlatformError,
  PlatformErrorCategory,
  PlatformErrorCodes,
  PlayerErrorCodes,
} from '../../platform/player';
export { condenseErrorData, type ErrorData, getErrorCode } from './error-data';
export { platformErrorFrom } from './platform-errors';
