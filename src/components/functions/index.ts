export * from './ad-tracking';
export * from './card-style';
export * from './native-preferences';
export * from './program-image';
export * from './progress';
