export type * from './contract/authorization';
export type * from './contract/configuration';
export type * from './contract/handle';
export type * from './contract/listener';
export type * from './contract/platform-error';
export type * from './contract/tracks';
