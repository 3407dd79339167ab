export { ImaAdUiOption } from './contract/configuration';
export { PlatformErrorCategory, PlatformErrorCodes, PlayerErrorCodes } from './contract/error-codes';
export { createError, PlatformError } from './contract/platform-error';
export type * from './types';
