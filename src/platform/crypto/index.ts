export * from './bytes';
export { cryptography } from './cryptography';
export type * from './types';
export { randomUuid } from './uuid';
