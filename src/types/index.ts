export * from './app';
export * from './content';
export * from './device';
export * from './player';
export * from './records';
export * from './state';
export * from './user';
