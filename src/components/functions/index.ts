export * from './ad-tracking';
export * from './card-style';
export * from './guide-records';
export * from './guide-style';
export * from './native-preferences';
export * from './program-image';
export * from './progress';
